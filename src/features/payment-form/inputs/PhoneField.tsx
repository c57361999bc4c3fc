import { use } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { formatProfilePhone } from '@/shared/lib/contact';
import { ClearButton, ContactInput, Input, PhoneMaskContext, useTextField } from '@/shared/ui';
import type { PaymentFormValues } from '../state/formValues';
import { fieldLook, inputLook } from './fieldLook';

type Props = {
  control: Control<PaymentFormValues>;
  /** The profile's phone: shown, but not editable. */
  disabled?: boolean;
  onFocus?: () => void;
};

const TEST_ID = 'payment.field.phone';

/**
 * A phone number of this market. The profile may have one of another country, which is sent as it is: it is shown
 * whole and can be cleared to type another one.
 */
export function PhoneField({ control, disabled, onFocus }: Props) {
  const { code } = use(PhoneMaskContext);
  const profilePhone = useProfile((state) => formatProfilePhone(state.profile?.phone));
  const value = useWatch({ control, name: 'phone' });
  if (value && value === profilePhone && !value.startsWith(code))
    return <ForeignPhone control={control} disabled={disabled} />;
  return (
    <ContactInput
      control={control}
      name="phone"
      mode="phone"
      showClearBtn
      disabled={disabled}
      onFocus={onFocus}
      countryDropdownContainer={fieldLook.box}
      inputContainer={fieldLook.box}
      disabledContainerStyle={fieldLook.disabledBox}
      inputStyle={fieldLook.text}
      testID={TEST_ID}
    />
  );
}

function ForeignPhone({ control, disabled }: Pick<Props, 'control' | 'disabled'>) {
  const { t } = useTranslation('contactInput');
  const { ref, ...field } = useTextField({ control, name: 'phone' });
  return (
    <Input
      {...inputLook}
      ref={ref}
      value={field.value}
      editable={false}
      disabled={disabled}
      placeholder={t('phonePlaceholder')}
      rightIconComponent={disabled ? undefined : <ClearButton onPress={() => field.onChange('')} />}
      testID={TEST_ID}
    />
  );
}
