import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import type { PaymentConfig } from '@/entities/payment-methods';
import { useCurrency } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { AmountField } from './amount/AmountField';
import { AmountPresets } from './amount/AmountPresets';
import { sortPaymentMethodsFields } from './fieldOrder';
import { GuideAndNotice } from './guide/GuideAndNotice';
import type { PaymentGuide } from './guide/usePaymentGuide';
import { PaymentField } from './PaymentField';
import type { PaymentMethod } from './paymentMethod';
import type { PaymentFormState } from './state/usePaymentForm';

type Props = {
  form: PaymentFormState;
  type: 'deposit' | 'withdraw';
  method: Pick<PaymentMethod, 'minLimit' | 'maxLimit' | 'paymentGuideId'>;
  /** What `getEffectivePresets` makes of the flow's configuration and the method. */
  presets: Pick<PaymentConfig, 'amountPreset' | 'additionalInfo' | 'additionalInfoColor'>;
  guide: Pick<PaymentGuide, 'open' | 'loading'>;
  availableToWithdrawalAmount?: number;
  /** A manual transfer asks for the amount alone, and shows it while the player transfers it. */
  manualStep?: 'amount' | 'details';
  /** Takes no touches, for instance while the payment is being created. */
  disabled?: boolean;
  amountHeader?: ReactNode;
  amountInfo?: ReactNode;
  bonusSelector?: ReactNode;
  /** Rendered in place of the field "bankAccount". */
  bankAccountField?: ReactNode;
  onFieldFocus?: (name: string) => void;
  /** Called with a preset that the player has chosen. */
  onPreset?: (amount: number) => void;
  amountTestID?: string;
};

/** The form of every payment method: the amount with what belongs to it, then the method's fields. */
export function PaymentForm(props: Props) {
  const { form, type, method, presets, guide, manualStep, disabled = false, onFieldFocus } = props;
  const { i18n } = useTranslation();
  const currency = useCurrency();
  const { config } = useAppConfig();
  const chosenCountry = useWatch({ control: form.control, name: 'country' });
  const countryCode = chosenCountry || (config?.country?.iso ?? undefined);
  const names = manualStep ? [] : sortPaymentMethodsFields(form.visibleFields);
  const isAmountOpen = manualStep !== 'details';

  // Takes only what the fields need: the form's validity changes while the player types and must not re-render them.
  const { control, trigger, bankOptions, bankCardOptions } = form;
  const { isBankCardSelectionDisabled, isDepositPhoneLockedToProfile } = form;
  const fieldForm = {
    control,
    trigger,
    bankOptions,
    bankCardOptions,
    isBankCardSelectionDisabled,
    isDepositPhoneLockedToProfile,
  };
  const drawField = (name: string) => (
    <PaymentField
      key={name}
      name={name}
      form={fieldForm}
      countryCode={countryCode}
      onFieldFocus={onFieldFocus}
    />
  );

  return (
    // The rules contain their messages, so the fields remount in another language, with the form's values.
    <View key={i18n.language} style={[styles.form, disabled && styles.disabled]}>
      {names.includes('bankCard') && drawField('bankCard')}
      {props.amountHeader}
      <AmountField
        form={fieldForm}
        currency={currency}
        minLimit={method.minLimit}
        maxLimit={method.maxLimit}
        availableToWithdrawalAmount={props.availableToWithdrawalAmount}
        amountDisabled={!isAmountOpen}
        onFieldFocus={onFieldFocus && (() => onFieldFocus('amount'))}
        testID={props.amountTestID}
      />
      {isAmountOpen && (
        <AmountPresets
          control={control}
          presets={presets.amountPreset}
          currency={currency}
          onPress={(amount) => {
            props.onPreset?.(amount);
            form.handleAmountButton(amount);
          }}
        />
      )}
      {props.amountInfo}
      {isAmountOpen && (
        <>
          {props.bonusSelector}
          <GuideAndNotice
            paymentGuideId={method.paymentGuideId}
            guide={guide}
            presets={presets}
            type={type}
          />
        </>
      )}
      {names.map((name) => {
        if (name === 'amount' || name === 'bankCard') return null;
        return name === 'bankAccount' ? props.bankAccountField : drawField(name);
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  disabled: { pointerEvents: 'none' },
});
