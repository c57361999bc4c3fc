import type { Control, UseFormTrigger } from 'react-hook-form';
import { fieldLook, getFieldConfig, getFieldFormatter, inputLook } from '@/features/payment-form';
import { useTranslation } from '@/shared/i18n';
import { COUNTRY_DATA } from '@/shared/lib/countries';
import { ClearButton, ContactInput, DropdownField, Input, useTextField } from '@/shared/ui';
import type { CompleteProfileName, CompleteProfileValues } from './profileFields';

type Props = {
  name: CompleteProfileName;
  control: Control<CompleteProfileValues>;
  trigger: UseFormTrigger<CompleteProfileValues>;
  /** The country whose rules an address follows. */
  countryCode: string;
  /** The casino knows the value already: it is shown, cannot be changed and is not validated. */
  disabled: boolean;
};

export function CompleteProfileField({ name, control, trigger, countryCode, disabled }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  const testID = `completeProfile.field.${name}`;
  const config = getFieldConfig(name, { countryCode });

  if (name === 'phone') {
    return (
      <ContactInput
        control={control}
        name={name}
        mode="phone"
        showClearBtn
        disabled={disabled}
        countryDropdownContainer={fieldLook.box}
        inputContainer={fieldLook.box}
        disabledContainerStyle={fieldLook.disabledBox}
        inputStyle={fieldLook.text}
        testID={testID}
      />
    );
  }
  if (name === 'country') {
    return (
      <DropdownField
        control={control}
        name={name}
        trigger={trigger}
        rules={disabled ? undefined : { required: config.rules?.required }}
        data={COUNTRY_DATA}
        labelField="name"
        valueField="code"
        disabled={disabled}
        placeholder={config.inputProps?.placeholder}
        searchPlaceholder={t('form.country')}
        containerStyle={inputLook.containerStyle}
        style={inputLook.style}
        placeholderTextColor={inputLook.placeholderTextColor}
        testID={testID}
      />
    );
  }
  return <TextField {...{ name, control, config, disabled, testID }} />;
}

type TextFieldProps = Pick<Props, 'name' | 'control' | 'disabled'> & {
  config: ReturnType<typeof getFieldConfig>;
  testID: string;
};

function TextField({ name, control, config, disabled, testID }: TextFieldProps) {
  const { ref, ...field } = useTextField({ control, name, rules: disabled ? undefined : config.rules });
  const format = getFieldFormatter(name) ?? ((text) => text);
  const isClearable = !disabled && field.value !== '';
  return (
    <Input
      {...config.inputProps}
      {...inputLook}
      ref={ref}
      value={field.value}
      onChangeText={(text) => field.onChange(format(text))}
      onBlur={field.onBlur}
      error={field.error}
      errorText={field.errorText}
      disabled={disabled}
      rightIconComponent={isClearable ? <ClearButton onPress={() => field.onChange('')} /> : undefined}
      testID={testID}
    />
  );
}
