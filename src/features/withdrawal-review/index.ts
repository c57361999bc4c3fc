export { useWithdrawalReview } from './useWithdrawalReview';
export { WithdrawalReviewButton } from './WithdrawalReviewButton';
export { WithdrawalReviewModal } from './WithdrawalReviewModal';
