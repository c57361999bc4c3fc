import { KycGraphQLErrorKey } from '@/entities/payment-methods';
import { getGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { NotVerifiedBadge } from '@/shared/ui';
import { Notice } from './Notice';

export const isRetryForbidden = (failure: unknown): boolean =>
  getGraphQLErrorKey(failure) === KycGraphQLErrorKey.KYC_RETRY_FORBIDDEN;

/** The server accepts no more documents from this player: only support can help. */
export function RetryForbiddenNotice() {
  const { t } = useTranslation(['kyc', 'personalArea']);
  return (
    <Notice
      icon={<NotVerifiedBadge width={48} height={48} />}
      title={t('personalArea:data.notVerified')}
      text={t('kyc:retryForbidden')}
      contactSupport
      testID="kyc.retryForbidden"
    />
  );
}
