import { isKycConfirmed, KycUserStatus } from '@/entities/app-config';
import { isVerificationPossible } from '@/entities/payment-methods';
import { useIsKycProcessing, useProfile } from '@/entities/profile';
import { useTranslation } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { NotVerifiedBadge, ProcessingBadge, VerifiedBadge } from '@/shared/ui';
import { Notice } from '../Notice';

const tips = {
  [KycUserStatus.NOT_CONFIRMED]: 'not_confirmed',
  [KycUserStatus.PROCESSING]: 'processing',
  [KycUserStatus.REJECTED]: 'rejected',
  [KycUserStatus.EXPIRED]: 'expired',
  [KycUserStatus.DENIED]: 'denied',
} as const;
type Tip = (typeof tips)[keyof typeof tips];

const size = { width: 48, height: 48 };

/** The casino already has the player's documents, perhaps from another phone, and asks for no others. */
export function useHasGivenProof(): boolean {
  const isConfirmed = useProfile(({ profile }) => isKycConfirmed(profile?.kycStatus));
  return useIsKycProcessing() || isConfirmed;
}

type Props = {
  /** Begins a verification. */
  onVerify: () => void;
};

/** The state of the document check. It follows the profile, which is polled while this is shown. */
export function IdentityNotice({ onVerify }: Props) {
  const { t } = useTranslation('personalArea');
  const isProcessing = useIsKycProcessing();
  const kycStatus = useProfile(({ profile }) => profile?.kycStatus);
  const testID = 'kyc.status';

  if (!isProcessing && isKycConfirmed(kycStatus))
    return <Notice icon={<VerifiedBadge {...size} />} title={t('identLevel.confirmed')} testID={testID} />;

  const tip = isProcessing ? 'processing' : (lookUp<Tip>(tips, kycStatus) ?? 'not_confirmed');
  const canVerify = !isProcessing && isVerificationPossible(kycStatus);
  const Badge = isProcessing ? ProcessingBadge : NotVerifiedBadge;
  return (
    <Notice
      icon={<Badge {...size} />}
      title={t(`identLevelTips.${tip}.title`)}
      text={t(`identLevelTips.${tip}.text`)}
      button={
        canVerify
          ? { title: t('identLevelTips.verifyButton'), onPress: onVerify, testID: `${testID}.verify` }
          : undefined
      }
      contactSupport={!canVerify}
      testID={testID}
    />
  );
}
