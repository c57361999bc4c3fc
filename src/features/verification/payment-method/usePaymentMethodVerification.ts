import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { isKycConfirmed } from '@/entities/app-config';
import { KycGraphQLErrorKey } from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { getGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { type FailureTexts, getKnownText, getServerMessage, useSubmission } from '@/shared/submission';
import { showToastError, showToastSuccess } from '@/shared/ui';
import { isRetryForbidden } from '../RetryForbiddenNotice';
import { usePaymentMethodVerificationFlow } from './usePaymentMethodVerificationFlow';

const ACCOUNT_TEXTS: FailureTexts = {
  [KycGraphQLErrorKey.IBAN_ALREADY_USED_BY_VERIFIED_PLAYER]:
    'paymentsScreen:bankAccounts.accountNumberAlreadyBelongsToAnotherPlayer',
};

/**
 * Verifies one bank account or card: from the press on "Verify" back to the list, with a message about the result.
 */
export function usePaymentMethodVerification() {
  const { t } = useTranslation('paymentsScreen');
  const { params } = useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.PaymentsVerify>>();
  const navigation = useNavigation<NativeStackNavigationProp<ProfileStackParamList>>();
  const flow = usePaymentMethodVerificationFlow(params);
  const { profile, ready, loadProfile } = useProfile();
  const request = useSubmission();
  const completion = useSubmission({ waitsForNetwork: true });
  const [pending, setPending] = useState<{ id: string; formUrl: string }>();
  const errorText = t(flow.isBankCardFlow ? 'bankCards.verifyError' : 'bankAccounts.verifyError');
  const onClose = () => navigation.popTo(ProfileStackRoutes.Payments);
  const closeWithError = (text: string) => {
    showToastError(text);
    onClose();
  };

  const requestForm = async () => {
    const outcome = await request.submit(async () => {
      const form = await flow.requestVerification().catch(async (failure) => {
        // The list behind this screen shows the new status.
        if (getGraphQLErrorKey(failure) === KycGraphQLErrorKey.IBAN_ALREADY_USED_BY_VERIFIED_PLAYER)
          await flow.refreshPaymentMethod().catch(() => {});
        throw failure;
      });
      return form?.verificationId && form.formUrl
        ? { id: form.verificationId, formUrl: form.formUrl }
        : undefined;
    });
    if (!outcome) return;
    if (outcome.status === 'done') {
      if (outcome.value) setPending(outcome.value);
      else closeWithError(errorText);
    } else if (!isRetryForbidden(outcome.failure)) {
      const { failure } = outcome;
      const texts = flow.isBankCardFlow ? undefined : ACCOUNT_TEXTS;
      closeWithError(getKnownText(failure, texts) ?? getServerMessage(failure) ?? errorText);
    }
  };

  const isKnown = ready && !flow.queryLoading;
  const untilSeen = useUntilSeen();
  const begin = useEffectEvent(async () => {
    if (!(await untilSeen())) return;
    if (flow.queryError) closeWithError(errorText);
    else if (isKycConfirmed(profile?.kycStatus) && flow.paymentMethodAvailable) void requestForm();
    else onClose();
  });
  useEffect(() => {
    if (isKnown) void begin();
  }, [isKnown]);

  const onComplete = async () => {
    const outcome = await completion.submit(async () => {
      const isTaken = !!pending && (await flow.completeVerification(pending.id));
      const [list] = await Promise.allSettled([flow.refreshPaymentMethod(), loadProfile()]);
      // If the answer got lost, the list shows the result.
      return isTaken || (list.status === 'fulfilled' && list.value);
    });
    if (outcome?.status !== 'done') return;
    if (!outcome.value) return closeWithError(errorText);
    if (flow.isBankCardFlow) showToastSuccess(t('bankCards.verifySubmitted'));
    onClose();
  };

  return {
    formUrl: pending?.formUrl,
    loading: request.isRunning || completion.isRunning,
    isForbidden: isRetryForbidden(request.problem?.failure),
    onComplete: () => void onComplete(),
    onClose,
  };
}
