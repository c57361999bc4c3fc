import { useTranslation } from '@/shared/i18n';
import { Screen, Waiting } from '@/shared/ui';
import { RetryForbiddenNotice } from '../RetryForbiddenNotice';
import { useKycWebViewRequestHandler } from '../useKycWebViewRequestHandler';
import { VerificationPage } from '../VerificationPage';
import { usePaymentMethodVerification } from './usePaymentMethodVerification';

/** Verifies that a bank account or card belongs to the player, on the page of the service that checks it. */
export function PaymentsVerifyScreen() {
  const { t } = useTranslation('profileStackNavigator');
  const { formUrl, loading, isForbidden, onComplete, onClose } = usePaymentMethodVerification();
  const shouldLoad = useKycWebViewRequestHandler(onComplete);

  let content = <Waiting />;
  if (isForbidden) content = <RetryForbiddenNotice />;
  else if (formUrl && !loading)
    content = <VerificationPage url={formUrl} shouldLoad={shouldLoad} testID="paymentsVerify.page" />;
  return (
    <Screen
      header={{ title: t('paymentsVerify'), goBack: onClose, testID: 'paymentsVerify.header' }}
      scrolls={false}
      isWide
      testID="paymentsVerify.screen"
    >
      {content}
    </Screen>
  );
}
