export { GetUserFinancialTransactionsDocument } from './api/transactions.federated';
