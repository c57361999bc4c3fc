import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';
import { TransactionCard, type TransactionCardProps } from './TransactionCard';
import { useTransactionsLocales } from './useTransactionsLocales';

/** One money transaction in the player's history. */
export function WalletTransactionCard(props: TransactionCardProps) {
  const { t } = useTranslation('transactions');
  const { getTypeLocale } = useTransactionsLocales();
  const { id, type, amount } = props.data;
  const testID = `transactions.history.list.item.${id}`;
  return (
    <TransactionCard {...props} idTitle={t('transactionId')} testID={testID}>
      <Text style={styles.type} testID={`${testID}.type`}>
        {getTypeLocale(type, amount)}
      </Text>
    </TransactionCard>
  );
}

const styles = StyleSheet.create({ type: { ...Typography.TitleBold, color: COLORS.Text.Primary } });
