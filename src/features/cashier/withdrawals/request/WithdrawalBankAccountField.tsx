import { StyleSheet, Text, View } from 'react-native';
import { BankAccountCardIndia, findBankAccountById } from '@/entities/payment-methods';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, FieldFooter, Skeleton, Typography, useTextField } from '@/shared/ui';
import type { WithdrawalFormState } from './useWithdrawalForm';

type Props = {
  control: WithdrawalFormState['form']['control'];
  bankAccounts: WithdrawalFormState['accounts']['bankAccounts'];
  canAddBankAccount: boolean;
  onShowAll: () => void;
  onAddBankAccount: () => void;
};

/** The player's bank account that the money goes to. */
export function WithdrawalBankAccountField({
  control,
  bankAccounts,
  canAddBankAccount,
  onShowAll,
  onAddBankAccount,
}: Props) {
  const { t } = useTranslation(['withdrawalRequestScreen', 'paymentsScreen']);
  const field = useTextField({ control, name: 'bankAccount', rules: { required: t('errors.required') } });
  const account = findBankAccountById(bankAccounts, field.value);
  return (
    <View style={styles.field} testID="withdrawal.bankAccount">
      {bankAccounts.length > 0 && (
        <View style={styles.row}>
          <Text style={styles.label}>{t('form.bankAccount')}</Text>
          <Button
            type={ButtonType.Link}
            title={t('form.showAllBankAccounts')}
            onPress={onShowAll}
            testID="withdrawal.bankAccount.showAll"
          />
        </View>
      )}
      {account ? (
        <BankAccountCardIndia
          account={account}
          selected
          isField
          onPress={onShowAll}
          testID="withdrawal.bankAccount.card"
        />
      ) : field.value ? (
        // Just added, and not in the list yet.
        <Skeleton height={96} borderRadius={16} backgroundColor={COLORS.PaymentForm.MethodBackground} />
      ) : (
        <Text style={styles.empty}>{t('form.bankAccountEmpty')}</Text>
      )}
      {bankAccounts.length === 0 && !field.value && canAddBankAccount && (
        <Button
          type={ButtonType.Secondary}
          title={t('paymentsScreen:bankAccounts.addAccountNumber')}
          onPress={onAddBankAccount}
          testID="withdrawal.bankAccount.add"
        />
      )}
      {field.error && <FieldFooter error={field.errorText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { ...Typography.BodyRegular, color: COLORS.PaymentForm.Text },
  empty: { ...Typography.BodyRegular, color: COLORS.PaymentForm.LimitText },
});
