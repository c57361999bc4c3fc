import { useTranslation } from '@/shared/i18n';
import { COLORS, NoticeModal } from '@/shared/ui';

type VerificationRequiredVariant = 'no_accounts' | 'verify_required' | 'under_review';

const descriptionIDs: Record<VerificationRequiredVariant, string> = {
  no_accounts: 'verificationRequired.description.noAccounts',
  verify_required: 'verificationRequired.description.verifyRequired',
  under_review: 'verificationRequired.description.underReview',
};

type VerificationRequiredModalProps = {
  isVisible: boolean;
  variant?: VerificationRequiredVariant;
  onClose: () => void;
  onContinue: () => void;
};

/** A withdrawal needs a verified bank account first. */
export function VerificationRequiredModal({
  isVisible,
  variant,
  onClose,
  onContinue,
}: VerificationRequiredModalProps) {
  const { t } = useTranslation('verificationRequired');
  const isWaiting = variant === 'under_review';
  return (
    <NoticeModal
      isVisible={isVisible}
      onClose={onClose}
      name="verificationRequired"
      title={t('title')}
      description={variant ? t(variant) : ''}
      descriptionColor={COLORS.Text.Info}
      descriptionID={variant && descriptionIDs[variant]}
      button={
        isWaiting
          ? { title: t('close'), onPress: onClose, name: 'close' }
          : { title: t('continue'), onPress: onContinue, name: 'continue' }
      }
    />
  );
}
