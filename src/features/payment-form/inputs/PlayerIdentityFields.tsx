import { type Control, type UseFormTrigger, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { ClearButton, DropdownField, Input, useTextField } from '@/shared/ui';
import {
  PLAYER_IDENTITY_DOCUMENT_TYPE_CONFIG as DOCUMENTS,
  getDocumentConfig,
  getDocumentNumberRules,
  getDocumentTypes,
} from '../fields/identityDocuments';
import type { PaymentFormValues } from '../state/formValues';
import { inputLook } from './fieldLook';

type Props = {
  control: Control<PaymentFormValues>;
  trigger: UseFormTrigger<PaymentFormValues>;
  placeholder?: string;
  testID: string;
};

/** An identity document: its type, and below it the number once the type is known. */
export function PlayerIdentityFields({ control, trigger, placeholder, testID }: Props) {
  const { t } = useTranslation('withdrawalRequestScreen');
  const { config } = useAppConfig();
  const types = getDocumentTypes(config?.country?.iso ?? undefined);
  const type = useWatch({ control, name: 'docType' });
  const document = types.some((offered) => offered === type) ? getDocumentConfig(type) : undefined;
  const { ref, ...number } = useTextField({
    control,
    name: 'docId',
    rules: document && getDocumentNumberRules(type),
  });

  return (
    <View style={styles.fields}>
      <DropdownField
        control={control}
        trigger={trigger}
        name="docType"
        rules={{ required: t('errors.required') }}
        data={types.map((value) => ({ value, label: t(DOCUMENTS[value].labelKey) }))}
        labelField="label"
        valueField="value"
        searchable={false}
        placeholder={placeholder}
        {...inputLook}
        testID={testID}
      />
      {document && (
        <Input
          {...inputLook}
          ref={ref}
          placeholder={document.placeholder}
          keyboardType={document.keyboardType}
          autoCapitalize={document.formatter ? 'none' : 'characters'}
          autoCorrect={false}
          autoComplete="off"
          value={number.value}
          onChangeText={(text) => number.onChange(document.formatter?.(text) ?? text.toUpperCase())}
          onBlur={number.onBlur}
          error={number.error}
          errorText={number.errorText}
          rightIconComponent={number.value ? <ClearButton onPress={() => number.onChange('')} /> : undefined}
          testID={`${testID}.docId`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 8 } });
