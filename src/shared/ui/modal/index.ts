export { CustomModal, type CustomModalProps } from './CustomModal';
export {
  NoDepositsWithdrawalModal,
  VerificationRequiredModal,
  type VerificationRequiredVariant,
} from './WithdrawalModals';
