import type { ReactNode } from 'react';
import { useAppConfig } from '@/entities/app-config';
import { useTranslation } from '@/shared/i18n';
import { COUNTRY_DATA } from '@/shared/lib/countries';
import { DropdownField } from '@/shared/ui';
import { ACCOUNT_TYPE_OPTION_VALUES, getFieldConfig, getStateOptions } from './fields';
import { CryptoWalletAddressField } from './inputs/CryptoWalletAddressField';
import { inputLook } from './inputs/fieldLook';
import { PhoneField } from './inputs/PhoneField';
import { PlayerIdentityFields } from './inputs/PlayerIdentityFields';
import { TextInputField } from './inputs/TextInputField';
import { VerifiedAccountNumberField } from './inputs/VerifiedAccountNumberField';
import type { PaymentFormState } from './state/usePaymentForm';

type Props = {
  name: string;
  form: Pick<
    PaymentFormState,
    | 'control'
    | 'trigger'
    | 'bankOptions'
    | 'bankCardOptions'
    | 'isBankCardSelectionDisabled'
    | 'isDepositPhoneLockedToProfile'
  >;
  /** The country whose rules an address or account number follows. */
  countryCode: string | undefined;
  onFieldFocus?: (name: string) => void;
};

/** The field of one name, with the rules that the name stands for. */
export function PaymentField({ name, form, countryCode, onFieldFocus }: Props): ReactNode {
  const { control, trigger, bankOptions, bankCardOptions } = form;
  const { t } = useTranslation('withdrawalRequestScreen');
  const { config: appConfig } = useAppConfig();
  const config = getFieldConfig(name, { countryCode });
  const testID = `payment.field.${name}`;
  const onFocus = () => onFieldFocus?.(name);
  const choice = {
    control,
    name,
    trigger,
    rules: { required: config.rules?.required },
    placeholder: config.inputProps?.placeholder,
    ...inputLook,
    testID,
  };
  const options = { ...choice, labelField: 'label', valueField: 'value' } as const;

  switch (name) {
    case 'phone':
      return <PhoneField control={control} disabled={form.isDepositPhoneLockedToProfile} onFocus={onFocus} />;
    case 'playerIdentity':
      return (
        <PlayerIdentityFields
          control={control}
          trigger={trigger}
          placeholder={choice.placeholder}
          testID={testID}
        />
      );
    case 'verifiedAccountNumber':
      return <VerifiedAccountNumberField control={control} config={config} />;
    case 'cryptoWalletAddress':
      return <CryptoWalletAddressField control={control} config={config} onFocus={onFocus} />;
    case 'country':
      return (
        <DropdownField
          {...choice}
          data={COUNTRY_DATA}
          labelField="name"
          valueField="code"
          searchPlaceholder={t('form.country')}
        />
      );
    case 'bank':
      if (!bankOptions.length) return null;
      return <DropdownField {...options} data={bankOptions} searchPlaceholder={t('form.searchBank')} />;
    case 'bankCard':
      if (!bankCardOptions.length) return null;
      return (
        <DropdownField
          {...options}
          data={bankCardOptions}
          searchable={false}
          disabled={form.isBankCardSelectionDisabled}
        />
      );
    case 'accountType':
      return (
        <DropdownField
          {...options}
          data={ACCOUNT_TYPE_OPTION_VALUES.map((value) => ({
            value,
            label: t(value === 'SAVINGS' ? 'accountType.savings' : 'accountType.checking'),
          }))}
          searchable={false}
        />
      );
    case 'state': {
      const states = getStateOptions(appConfig?.country?.iso ?? undefined);
      if (states.length)
        return <DropdownField {...options} data={states} searchPlaceholder={t('form.state')} />;
    }
  }
  return <TextInputField control={control} name={name} config={config} onFocus={onFocus} />;
}
