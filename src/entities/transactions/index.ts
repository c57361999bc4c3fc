export { GetUserFinancialTransactionsDocument } from './api/transactions.federated';
export { TransactionCard, type TransactionCardProps } from './TransactionCard';
export { TransactionsHistorySkeleton } from './TransactionsHistorySkeleton';
export { useTransactions, type WalletTransaction } from './useTransactions';
export { useTransactionsLocales } from './useTransactionsLocales';
export { type DisplayStatus, findStatus, formatStatus } from './vocabulary';
export { WalletTransactionCard } from './WalletTransactionCard';
