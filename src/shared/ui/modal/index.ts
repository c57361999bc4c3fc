export { CustomModal } from './CustomModal';
export {
  NoDepositsWithdrawalModal,
  VerificationRequiredModal,
} from './WithdrawalModals';
