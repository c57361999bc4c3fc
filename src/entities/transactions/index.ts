export { GetUserFinancialTransactionsDocument } from './api/transactions.federated';
export { useTransactions, type WalletTransaction } from './useTransactions';
export { useTransactionsLocales } from './useTransactionsLocales';
export { formatStatus } from './vocabulary';
export { WalletTransactionCard } from './WalletTransactionCard';
export { WalletTransactionCardSkeleton } from './WalletTransactionCardSkeleton';
