import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrency } from '@/entities/profile';
import { mapFormToAccount, usePaymentStepper, useTwoStepPayment } from '@/features/payment-form';
import { useRetentionModal } from '@/features/retention';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { sendFirebaseDepositButtonSubmitEvent } from '@/shared/analytics';
import { isWebViewSupportedUrl } from '@/shared/lib/urls';
import { getFailureText } from '@/shared/submission';
import { openExternalUrl } from '@/shared/ui';
import {
  dispatchDeposit,
  getKeptPage,
  getNewAddress,
  getPresentKey,
  pressDeposit,
  useDeposits,
} from '../deposits';
import { toMinorUnits } from '../toMinorUnits';
import type { DepositFormState } from './useDepositForm';
import { useWhenSeen } from './useIsSeen';

const dropKeptPage = () => dispatchDeposit({ type: 'formChanged' });

/** A deposit by any method but a transfer by hand: from the press to the page or application where it is paid. */
export function useOnlineDeposit({ method, form, bonus, bonusInput }: DepositFormState) {
  const navigation = useNavigation<NavigationProp<DepositStackParamList>>();
  const currency = useCurrency();

  const hasPaymentPage = method?.waitRedirect === true;
  const stepper = usePaymentStepper({ canReachPaymentStep: hasPaymentPage && method.subType !== 'manual' });
  useTwoStepPayment({
    stepper: { ...stepper, clearAggregatorUrl: dropKeptPage },
    watch: form.watch,
    getValues: form.getValues,
    navigation: navigation.getParent() ?? navigation,
    invalidateKey: bonus.selectedCampaignId,
  });

  const { watch } = form;
  useEffect(() => {
    const edits = watch((_, { type }) => type === 'change' && dispatchDeposit({ type: 'refusalRead' }));
    return () => edits.unsubscribe();
  }, [watch]);

  const keptPage = useDeposits(getKeptPage);
  const press = () => {
    if (keptPage && stepper.isTwoStepEnabled) return stepper.goToPaymentStep(keptPage);
    sendFirebaseDepositButtonSubmitEvent(form.getValues('amount') ?? '');
    const send = form.handleSubmit((values) => {
      form.savePaymentFormData();
      pressDeposit(hasPaymentPage ? 'page' : 'phone', {
        amount: toMinorUnits(values.amount ?? ''),
        currency,
        paymentMethodId: method?.id ?? '',
        account: mapFormToAccount('deposit', form.fields, values),
        ...bonusInput,
      });
    });
    void send();
  };

  const key = useDeposits(getPresentKey);
  const address = useDeposits(getNewAddress);
  useWhenSeen(address, async () => {
    if (!key || !address) return;
    // The payment is running, so the retention pop-up must not ask the player back.
    useRetentionModal.getState().clearScheduled();
    if (isWebViewSupportedUrl(address)) {
      if (stepper.isTwoStepEnabled) stepper.goToPaymentStep(address);
      else navigation.navigate(DepositStackRoutes.DepositGate, { url: address });
      return;
    }
    dispatchDeposit({ type: 'ledOutside', key });
    // No application on this phone can open the payment: the player chooses another method.
    if (!(await openExternalUrl(address))) dispatchDeposit({ type: 'anotherWanted', key });
  });

  const refusal = useDeposits((state) => state.refusal);
  return { press, stepper, problem: refusal ? getFailureText(refusal) : undefined };
}
