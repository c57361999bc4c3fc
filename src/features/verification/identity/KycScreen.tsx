import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CreateKycFormDocument } from '@/entities/payment-methods';
import { useProfile, useProfileLoad } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { useGoBack } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { getServerMessage, useSubmission } from '@/shared/submission';
import { ErrorPlaceholder, Loaded, Screen } from '@/shared/ui';
import { isRetryForbidden, RetryForbiddenNotice } from '../RetryForbiddenNotice';
import { useKycWebViewRequestHandler } from '../useKycWebViewRequestHandler';
import { VerificationPage } from '../VerificationPage';
import { IdentityNotice, useHasGivenProof } from './IdentityNotice';

/** The player proves who he is, on the page of the service that checks documents. */
export function KycScreen() {
  const { t } = useTranslation('profileStackNavigator');
  return (
    <Screen
      header={{ title: t('verification'), testID: 'kyc.header' }}
      load={useProfileLoad()}
      scrolls={false}
      isWide
      contactSupport
      testID="kyc"
    >
      {() => <IdentityCheck />}
    </Screen>
  );
}

function IdentityCheck() {
  const goBack = useGoBack();
  const hasGivenProof = useHasGivenProof();
  // A player who arrives while his documents are being processed decides himself how to continue.
  const [hasNotice, setHasNotice] = useState(hasGivenProof);
  const [formUrl, setFormUrl] = useState<string>();
  const { submit, isRunning, problem, isRefused } = useSubmission();
  const isCompleted = useRef(false);

  const openForm = async () => {
    const outcome = await submit(async () => {
      const { data } = await apolloClient.mutate({ mutation: CreateKycFormDocument });
      if (!data?.createKycForm?.formUrl) throw new Error('No form to verify the identity with');
      return data.createKycForm.formUrl;
    });
    if (outcome?.status === 'done') setFormUrl(outcome.value);
  };
  // Each request creates a form, so only one that was never sent is repeated without the player.
  useAskAgain(problem?.status === 'unsent', () => void openForm());

  const shouldLoad = useKycWebViewRequestHandler(() => {
    isCompleted.current = true;
    useProfile.setState({ kycUpdatePending: true });
    setFormUrl(undefined);
    // A link may have opened this screen alone, with nothing to go back to.
    setHasNotice(true);
    goBack();
  });

  // One form per opening, even if the profile changes: a new one would lose what the player has filled in.
  const begin = useEffectEvent(() => {
    if (!hasGivenProof) void openForm();
  });
  useEffect(() => {
    begin();
    return () => {
      // The service may have his documents although its page did not finish.
      if (!isCompleted.current && useAuth.getState().isAuth)
        void useProfile.getState().loadProfileInBackground();
    };
  }, []);

  if (formUrl) return <VerificationPage url={formUrl} shouldLoad={shouldLoad} testID="kyc.page" />;
  if (isRetryForbidden(problem?.failure)) return <RetryForbiddenNotice />;
  if (hasNotice && !isRunning && !problem) return <IdentityNotice onVerify={openForm} />;
  if (problem && isRefused)
    return (
      <ErrorPlaceholder
        onRetry={openForm}
        errorDescription={getServerMessage(problem.failure)}
        contactSupport
        testID="kyc.error"
      />
    );
  return (
    <Loaded
      load={{ data: undefined, loading: isRunning, error: problem, refetch: openForm }}
      contactSupport
      testID="kyc"
    >
      {() => null}
    </Loaded>
  );
}
