import { BankAccountCardIndia } from '@/entities/payment-methods';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '@/shared/ui';
import type { WithdrawalFormState } from './useWithdrawalForm';

type Props = {
  bankAccounts: WithdrawalFormState['accounts']['bankAccounts'];
  selectedBankAccountId: string | undefined;
  canAddBankAccount: boolean;
  onSelect: (id: string) => void;
  onAddBankAccount: () => void;
};

/** All bank accounts of the player, to choose one or add another. */
export function WithdrawalBankAccountPicker({
  bankAccounts,
  selectedBankAccountId,
  canAddBankAccount,
  onSelect,
  onAddBankAccount,
}: Props) {
  const { t } = useTranslation('paymentsScreen');
  return (
    <>
      {bankAccounts.map((account) => {
        const id = String(account.id);
        return (
          <BankAccountCardIndia
            key={id}
            account={account}
            selected={id === selectedBankAccountId}
            onPress={() => onSelect(id)}
            testID={`withdrawal.bankAccount.option.${id}`}
          />
        );
      })}
      {canAddBankAccount && (
        <Button
          type={ButtonType.Secondary}
          title={t('bankAccounts.addAccountNumber')}
          onPress={onAddBankAccount}
          testID="withdrawal.bankAccount.add"
        />
      )}
    </>
  );
}
