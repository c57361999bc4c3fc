import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCurrency } from '@/entities/profile';
import { mapFormToAccount, usePaymentStepper, useTwoStepPayment } from '@/features/payment-form';
import { useRetentionModal } from '@/features/retention';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { sendFirebaseDepositButtonSubmitEvent } from '@/shared/analytics';
import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { isWebViewSupportedUrl } from '@/shared/lib/urls';
import { useSubmission } from '@/shared/submission';
import { openExternalUrl } from '@/shared/ui';
import {
  continueOutside,
  createPageDeposit,
  createPhoneDeposit,
  enterPaymentPage,
  forgetDeposit,
  isAwaitingPage,
  toMinorUnits,
  type useDepositLoading,
  useRunningDeposit,
} from '../deposits';
import type { DepositFormState } from './useDepositForm';
import { useIsSeen } from './useIsSeen';

/** One name for everything that pays in: nothing of it starts while another runs. */
export const DEPOSIT_LOCK = 'deposit';

type Props = {
  deposit: DepositFormState;
  progress: ReturnType<typeof useDepositLoading>;
  onKycRequired: () => void;
  onClosed: () => void;
};

/** A deposit by any method but a transfer by hand: from the press to the page or application where it is paid. */
export function useOnlineDeposit({ deposit, progress, onKycRequired, onClosed }: Props) {
  const { method, form, bonus, bonusInput } = deposit;
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const currency = useCurrency();
  const submission = useSubmission({ lock: DEPOSIT_LOCK });

  const hasPaymentPage = method?.waitRedirect === true;
  const stepper = usePaymentStepper({ canReachPaymentStep: hasPaymentPage && method.subType !== 'manual' });
  useTwoStepPayment({
    stepper,
    watch: form.watch,
    getValues: form.getValues,
    navigation: navigation.getParent() ?? navigation,
    invalidateKey: bonus.selectedCampaignId,
  });

  const send = form.handleSubmit(async (values) => {
    progress.startDepositLoading();
    form.savePaymentFormData();
    const input = {
      amount: toMinorUnits(values.amount ?? ''),
      currency,
      paymentMethodId: method?.id ?? '',
      account: mapFormToAccount('deposit', form.fields, values),
      ...bonusInput,
    };
    if (hasPaymentPage) return createPageDeposit(input);
    await createPhoneDeposit(input);
    progress.startNoRedirectLoading();
  });

  async function press(): Promise<void> {
    if (stepper.aggregatorUrl) {
      enterPaymentPage();
      stepper.goToPaymentStep(stepper.aggregatorUrl);
      return;
    }
    const outcome = await submission.submit(() => {
      sendFirebaseDepositButtonSubmitEvent(form.getValues('amount') ?? '');
      return send();
    });
    if (!outcome || outcome.status === 'done') return;
    progress.stopDepositLoading();
    const key = getGraphQLErrorKey(outcome.failure);
    if (key === PaymentGatewayGraphQLErrorKey.KYC_REQUIRED) onKycRequired();
    if (key === PaymentGatewayGraphQLErrorKey.DEPOSITS_DISABLED) onClosed();
  }

  const isAwaiting = useRunningDeposit((state) => isAwaitingPage(state.deposit));
  const address = useRunningDeposit((state) =>
    isAwaitingPage(state.deposit) ? state.deposit?.redirectUrl : undefined,
  );
  const isSeen = useIsSeen();

  const openPayment = useEffectEvent(async (url: string) => {
    // From here on the payment is under way: nobody is asked back into it.
    useRetentionModal.getState().clearScheduled();
    if (isWebViewSupportedUrl(url)) {
      enterPaymentPage();
      progress.stopDepositLoading();
      if (stepper.isTwoStepEnabled) stepper.goToPaymentStep(url);
      else navigation.navigate(DepositStackRoutes.DepositGate, { url });
      return;
    }
    progress.holdForExternalRedirect();
    continueOutside();
    if (await openExternalUrl(url)) return;
    progress.stopDepositLoading();
    forgetDeposit();
  });
  useEffect(() => {
    if (address && isSeen) void openPayment(address);
  }, [address, isSeen]);

  return {
    press,
    stepper,
    isRunning: submission.isRunning || isAwaiting,
    problem: submission.problem,
    clearProblem: submission.clearProblem,
  };
}
