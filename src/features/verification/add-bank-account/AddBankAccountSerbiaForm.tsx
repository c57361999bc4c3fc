import { useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';
import { AccountNumberField, normalizeSerbianAccountNumber } from '@/entities/payment-methods';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS, Panel, Typography } from '@/shared/ui';
import { useAddBankAccount } from './useAddBankAccount';

type Props = { hasExistingAccounts: boolean; onAdded: () => void };

/** A Serbian account is known by its number alone. */
export function AddBankAccountSerbiaForm({ hasExistingAccounts, onAdded }: Props) {
  const { t } = useTranslation('paymentsScreen');
  const form = useForm({ mode: 'onChange', defaultValues: { accountNumber: '' } });
  const { add, isRunning, isDisabled } = useAddBankAccount(form, onAdded);
  return (
    <Panel containerStyle={styles.card}>
      {hasExistingAccounts && (
        <>
          <Text style={styles.hint} testID="addAccountNumber.existingAccountsHint">
            {t('bankAccounts.addAccountNumberExistingAccountsHint')}
          </Text>
          <View style={styles.divider} />
        </>
      )}
      <Text style={styles.note}>{t('bankAccounts.addAccountNumberDescription')}</Text>
      <AccountNumberField
        control={form.control}
        name="accountNumber"
        invalidAccountNumberMessage={t('bankAccounts.invalidAccountNumber')}
        placeholder={t('bankAccounts.accountNumber')}
        testID="addAccountNumber.input"
      />
      <Button
        title={t('bankAccounts.addAccountNumberSubmit')}
        onPress={form.handleSubmit(({ accountNumber }) =>
          add({ accountNumber: normalizeSerbianAccountNumber(accountNumber) }),
        )}
        loading={isRunning}
        disabled={isDisabled}
        testID="addAccountNumber.submit"
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  hint: { ...Typography.BodyRegular, color: COLORS.Text.Info },
  divider: { height: 1, backgroundColor: COLORS.Divider.Standard },
  note: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
