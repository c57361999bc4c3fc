import { useForm } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import {
  formatIndiaAccountNumberInput,
  formatIndiaHolderNameInput,
  formatIndiaIfscCodeInput,
  getIndiaAccountNumberFieldRules,
  getIndiaHolderNameFieldRules,
  getIndiaIfscCodeFieldRules,
} from '@/entities/payment-methods';
import { useTranslation } from '@/shared/i18n';
import { cleanWords } from '@/shared/lib/typedText';
import { Button, COLORS, ControlledField, Panel, Typography } from '@/shared/ui';
import { useAddBankAccount } from './useAddBankAccount';

/** An Indian account is known by its number, its branch and its holder. */
export function AddBankAccountIndiaForm({ onAdded }: { onAdded: (id: number | undefined) => void }) {
  const { t } = useTranslation('paymentsScreen');
  const form = useForm({
    mode: 'onChange',
    defaultValues: { accountNumber: '', ifsc: '', holderName: '' },
  });
  const { add, isRunning, isDisabled } = useAddBankAccount(form, onAdded);
  const { control } = form;
  return (
    <Panel containerStyle={styles.card}>
      <Text style={styles.note}>{t('bankAccounts.india.addDescription')}</Text>
      <ControlledField
        control={control}
        name="accountNumber"
        rules={getIndiaAccountNumberFieldRules(t('bankAccounts.india.invalidAccountNumber'))}
        format={formatIndiaAccountNumberInput}
        placeholder={t('bankAccounts.accountNumber')}
        keyboardType="number-pad"
        autoComplete="off"
        testID="addAccountNumber.india.accountNumber"
      />
      <ControlledField
        control={control}
        name="ifsc"
        rules={getIndiaIfscCodeFieldRules(t('bankAccounts.india.invalidIfscCode'))}
        format={formatIndiaIfscCodeInput}
        placeholder={t('bankAccounts.india.ifscCode')}
        autoCapitalize="characters"
        autoComplete="off"
        testID="addAccountNumber.india.ifsc"
      />
      <ControlledField
        control={control}
        name="holderName"
        rules={getIndiaHolderNameFieldRules(t('bankAccounts.india.invalidHolderName'))}
        format={formatIndiaHolderNameInput}
        placeholder={t('bankAccounts.india.holderName')}
        autoCapitalize="characters"
        autoComplete="name"
        testID="addAccountNumber.india.holderName"
      />
      <Button
        title={t('bankAccounts.addAccountNumberSubmit')}
        onPress={form.handleSubmit(({ holderName, ...details }) =>
          // As the rule has cleaned it.
          add({ ...details, holderName: cleanWords(holderName) }),
        )}
        loading={isRunning}
        disabled={isDisabled}
        testID="addAccountNumber.india.submit"
      />
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  note: { ...Typography.BodyRegular, marginBottom: 8, color: COLORS.Text.Primary },
});
