export { AddBankAccountScreen } from './add-bank-account/AddBankAccountScreen';
export { KycScreen } from './identity/KycScreen';
export { PassingVerification } from './identity/PassingVerification';
