import { StyleSheet, Text } from 'react-native';
import { useIsIndiaInstance } from '@/entities/app-config';
import {
  type BankAccount,
  BankAccountCardIndia,
  formatSerbianAccountNumberForDisplay,
  type useBankAccounts,
} from '@/entities/payment-methods';
import { BankAccountStatus } from '@/shared/api/federated';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';
import { PaymentMethodCard } from './PaymentMethodCard';
import { PaymentMethodsSection } from './PaymentMethodsSection';

const statusTexts = {
  [BankAccountStatus.NotVerified]: 'bankAccounts.status.notVerified',
  [BankAccountStatus.Verified]: 'bankAccounts.status.verified',
  [BankAccountStatus.Review]: 'bankAccounts.status.review',
  [BankAccountStatus.Rejected]: 'bankAccounts.status.rejected',
  [BankAccountStatus.Recalled]: 'bankAccounts.status.recalled',
} as const;

type Props = {
  load: ReturnType<typeof useBankAccounts>;
  canAddBankAccount: boolean;
  onAddBankAccount: () => void;
  onVerifyBankAccount: (bankAccountId: number) => void;
};

export function BankAccountsSection({ load, canAddBankAccount, ...props }: Props) {
  const { t } = useTranslation('paymentsScreen');
  const isIndia = useIsIndiaInstance();
  return (
    <PaymentMethodsSection
      title={t('bankAccounts.title')}
      load={load}
      emptyText={t('bankAccounts.empty')}
      renderMethod={(account) => {
        const testID = `payments.bankAccounts.card.${account.id}`;
        return isIndia ? (
          <BankAccountCardIndia key={account.id} account={account} testID={testID} />
        ) : (
          <BankAccountCard
            key={account.id}
            account={account}
            onVerify={() => props.onVerifyBankAccount(account.id)}
            testID={testID}
          />
        );
      }}
      footer={
        canAddBankAccount ? (
          <Button
            type={ButtonType.Secondary}
            title={t('bankAccounts.addAccountNumber')}
            onPress={props.onAddBankAccount}
            testID="payments.bankAccounts.add"
          />
        ) : (
          <Text style={styles.limit}>{t('bankAccounts.india.maxAccountsReached')}</Text>
        )
      }
      testID="payments.bankAccounts.section"
    />
  );
}

type CardProps = { account: BankAccount; onVerify: () => void; testID: string };

function BankAccountCard({ account, onVerify, testID }: CardProps) {
  const { t } = useTranslation('paymentsScreen');
  const { accountNumber, status, canVerify, createdAt, rejectionReason } = account;
  const statusText = status && statusTexts[status];
  return (
    <PaymentMethodCard
      number={{
        label: t('bankAccounts.accountNumber'),
        value: formatSerbianAccountNumberForDisplay(accountNumber ?? ''),
      }}
      createdAt={createdAt}
      status={statusText ? t(statusText) : ''}
      isVerified={status === BankAccountStatus.Verified}
      rejectionReason={status === BankAccountStatus.Rejected && rejectionReason}
      // Only the server knows whether this account can be verified now.
      onVerify={canVerify ? onVerify : undefined}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ limit: { ...Typography.BodyRegular, color: COLORS.Text.Info } });
