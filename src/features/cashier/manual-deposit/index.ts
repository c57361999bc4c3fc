export { ManualDepositDetails } from './ManualDepositDetails';
export { ManualDepositReferenceInput } from './ManualDepositReferenceInput';
