export { GetBankAccountsDocument } from './api/bankAccounts.federated';
