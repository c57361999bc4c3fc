import { StyleSheet, View } from 'react-native';
import { type Profile, useCurrency } from '@/entities/profile';
import {
  PaymentForm,
  TermsAgreementField,
  type usePaymentGuide,
  type useTermsAgreement,
} from '@/features/payment-form';
import { sendFirebaseWithdrawFieldClickEvent } from '@/shared/analytics';
import { COLORS } from '@/shared/ui';
import { getMethodLimits } from '../../methodLimits';
import type { useWithdrawalFee } from '../fee/useWithdrawalFee';
import { WithdrawalConversionBadge } from '../fee/WithdrawalConversionBadge';
import { WithdrawalFeeInfoBlock, WithdrawalFeeSkeleton } from '../fee/WithdrawalFeeInfoBlock';
import { getAmountToReceive } from '../fee/withdrawalFee';
import { AvailableInfo } from './AvailableInfo';
import type { WithdrawalFormState } from './useWithdrawalForm';
import type { WithdrawalMethod } from './useWithdrawalPaymentMethods';
import { WithdrawalBankAccountField } from './WithdrawalBankAccountField';
import { WithdrawalMethodSelector } from './WithdrawalMethodSelector';

type Props = {
  withdrawal: WithdrawalFormState;
  methods: readonly WithdrawalMethod[];
  profile: Profile;
  amount: number;
  fee: Pick<ReturnType<typeof useWithdrawalFee>, 'feeInfo' | 'isLoading'>;
  guide: ReturnType<typeof usePaymentGuide>;
  terms: ReturnType<typeof useTermsAgreement>;
  isBusy: boolean;
  onOpenMethods: () => void;
  onOpenAccounts: () => void;
  onAddBankAccount: () => void;
};

/** What the player fills in: how he is paid, how much, and what that costs him. */
export function WithdrawalFields(props: Props) {
  const { withdrawal, methods, profile, amount, guide, terms, isBusy } = props;
  const { feeInfo, isLoading: isFeeLoading } = props.fee;
  const { method, form, presets, accounts } = withdrawal;
  const currency = useCurrency();
  const { balance } = profile;
  const available =
    typeof balance?.amount === 'number'
      ? Math.max(0, balance.amount - (balance.lockedAmount ?? 0))
      : undefined;

  return (
    <>
      <AvailableInfo value={available} currency={currency} />
      <View style={styles.card}>
        <WithdrawalMethodSelector
          selectedMethod={method}
          allMethods={methods}
          onPress={props.onOpenMethods}
        />
        <PaymentForm
          form={form}
          type="withdraw"
          method={{ ...method, ...getMethodLimits(method) }}
          presets={presets}
          guide={guide}
          availableToWithdrawalAmount={available}
          disabled={isBusy}
          amountHeader={
            <WithdrawalConversionBadge
              amountToReceive={feeInfo && getAmountToReceive(amount, feeInfo)}
              conversionRate={method.conversionRate}
              currency={currency}
            />
          }
          amountInfo={
            feeInfo ? (
              <WithdrawalFeeInfoBlock amount={amount} feeInfo={feeInfo} currency={currency} />
            ) : (
              isFeeLoading && <WithdrawalFeeSkeleton />
            )
          }
          bankAccountField={
            accounts.isNeeded && (
              <WithdrawalBankAccountField
                key="bankAccount"
                control={form.control}
                bankAccounts={accounts.bankAccounts}
                canAddBankAccount={accounts.canAdd}
                onShowAll={props.onOpenAccounts}
                onAddBankAccount={props.onAddBankAccount}
              />
            )
          }
          onFieldFocus={sendFirebaseWithdrawFieldClickEvent}
          amountTestID="withdrawal.amount"
        />
        <TermsAgreementField agreement={terms} testID="withdrawal.termsAgreement" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: COLORS.PaymentForm.Background },
});
