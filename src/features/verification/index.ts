export { AddBankAccountScreen } from './add-bank-account/AddBankAccountScreen';
export { KycScreen } from './identity/KycScreen';
export { PassingVerification } from './identity/PassingVerification';
export { PaymentsVerifyScreen } from './payment-method/PaymentsVerifyScreen';
export { PaymentsScreen } from './payments/PaymentsScreen';
