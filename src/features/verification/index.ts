export { AddBankAccountScreen } from './add-bank-account/AddBankAccountScreen';
