import type { ReactNode } from 'react';
import { OperationCard } from '@/shared/ui';
import type { WalletTransaction } from './useTransactions';
import { useTransactionsLocales } from './useTransactionsLocales';

export type TransactionCardProps = {
  data: WalletTransaction;
  /** Drawn beside the status. */
  statusAccessory?: ReactNode;
  statusColorOverride?: string;
};

type Props = TransactionCardProps & {
  idTitle: string;
  /** The middle row, with the details of this kind of transaction. */
  children: ReactNode;
  testID: string;
};

/** Number, time, amount and status of a transaction, for every list that has some. */
export function TransactionCard({
  data: { id, type, status, amount, createdAt },
  statusAccessory,
  statusColorOverride,
  idTitle,
  children,
  testID,
}: Props) {
  const locales = useTransactionsLocales();
  return (
    <OperationCard
      idTitle={idTitle}
      id={id}
      createdAt={createdAt}
      amount={locales.getAmountLocale(type, amount, status)}
      rightFooterText={locales.getStatusLocale(status, type)}
      rightFooterTextColor={statusColorOverride ?? locales.getStatusColor(status, type)}
      rightFooterAccessory={statusAccessory}
      MainDataComponent={children}
      testID={testID}
    />
  );
}
