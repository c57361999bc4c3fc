import {
  useWithdrawalReview,
  WithdrawalReviewButton,
  WithdrawalReviewModal,
} from '@/features/withdrawal-review';
import { useTranslation } from '@/shared/i18n';
import { HEADER_HEIGHT } from './constants';

/** Between the header and what drops down from it. */
const WITHDRAWAL_REVIEW_GAP = 4;

type Props = {
  /** The safe area above the header. */
  topInset: number;
  openWithdrawals: () => void;
};

export function HeaderWithdrawalReview({ topInset, openWithdrawals }: Props) {
  const { t } = useTranslation('withdrawalPopUp');
  const { canShow, isOpen, open, close, ...summary } = useWithdrawalReview();
  const { count } = summary;
  const goToWithdrawals = () => {
    close();
    openWithdrawals();
  };
  return (
    <>
      {canShow && (
        <WithdrawalReviewButton
          count={count}
          accessibilityLabel={t(count === 1 ? 'trigger.one' : 'trigger.many', { count })}
          isOpen={isOpen}
          onPress={open}
        />
      )}
      <WithdrawalReviewModal
        {...summary}
        isVisible={canShow && isOpen}
        topOffset={topInset + HEADER_HEIGHT + WITHDRAWAL_REVIEW_GAP}
        onClose={close}
        onContinue={goToWithdrawals}
      />
    </>
  );
}
