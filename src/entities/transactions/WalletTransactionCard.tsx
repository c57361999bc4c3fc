import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, OperationCard, Typography } from '@/shared/ui';
import type { WalletTransaction } from './useTransactions';
import { useTransactionsLocales } from './useTransactionsLocales';

type Props = {
  data: WalletTransaction;
  /** Drawn beside the status. */
  statusAccessory?: ReactNode;
  statusColorOverride?: string;
};

/** One money transaction in the player's history. */
export function WalletTransactionCard({ data, statusAccessory, statusColorOverride }: Props) {
  const { t } = useTranslation('transactions');
  const locales = useTransactionsLocales();
  const { id, type, status, amount, createdAt } = data;
  const testID = `transactions.history.list.item.${id}`;
  return (
    <OperationCard
      idTitle={t('transactionId')}
      id={id}
      createdAt={createdAt}
      amount={locales.getAmountLocale(type, amount, status)}
      rightFooterText={locales.getStatusLocale(status, type)}
      rightFooterTextColor={statusColorOverride ?? locales.getStatusColor(status, type)}
      rightFooterAccessory={statusAccessory}
      MainDataComponent={
        <Text style={styles.type} testID={`${testID}.type`}>
          {locales.getTypeLocale(type, amount)}
        </Text>
      }
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ type: { ...Typography.TitleBold, color: COLORS.Text.Primary } });
