import { useForm } from 'react-hook-form';
import { useCurrency } from '@/entities/profile';
import { useRetentionModal } from '@/features/retention';
import { useGoBack } from '@/navigation/routes';
import { sendFirebaseDepositButtonSubmitEvent } from '@/shared/analytics';
import {
  beginTransfer,
  ManualPaymentStep,
  useDeposits,
  useManualDepositStepper,
  useManualDepositSubmit,
} from '../deposits';
import { toMinorUnits } from '../toMinorUnits';
import type { DepositFormState } from './useDepositForm';
import { useWhenSeen } from './useIsSeen';

/** A deposit by a transfer that the player makes himself: the amount, where to send it, and its reference. */
export function useManualDeposit({ method, form, bonusInput }: DepositFormState) {
  const leave = useGoBack();
  const currency = useCurrency();
  const { currentStep, isFirstStep, handleNextStep, handlePreviousStep, reset } = useManualDepositStepper(
    method?.id,
  );
  const { submit, loading, error, problem, clearError } = useManualDepositSubmit();
  const transfer = useDeposits((state) => state.transfer);
  const reference = useForm({
    mode: 'onChange',
    defaultValues: { referenceNumber: transfer?.lost.at(-1) ?? '' },
  });

  const enterAmount = form.handleSubmit(({ amount = '' }) => {
    if (method) beginTransfer({ methodId: method.id, amount, bonus: bonusInput });
  });

  const sendReference = reference.handleSubmit(({ referenceNumber }) => {
    if (!transfer) return;
    submit({
      amount: toMinorUnits(transfer.amount),
      currency,
      paymentMethod: method?.name ?? '',
      externalId: referenceNumber,
      ...(transfer.bonus ?? bonusInput),
    });
  });

  useWhenSeen(transfer?.place === 'arrived' ? 'arrived' : undefined, () => {
    useRetentionModal.getState().clearScheduled();
    leave();
    reset();
  });

  return {
    currentStep,
    isFirstStep,
    press() {
      sendFirebaseDepositButtonSubmitEvent(form.getValues('amount') ?? '');
      if (currentStep === ManualPaymentStep.amount) void enterAmount();
      else if (currentStep === ManualPaymentStep.details) handleNextStep();
      else void sendReference();
    },
    /** Going back to the amount begins a new transfer, which must not happen while the casino may have this one. */
    canGoBack: !loading && (currentStep === ManualPaymentStep.confirm || !transfer?.lost.length),
    goBack: handlePreviousStep,
    /** Another method has been chosen. */
    reset,
    isRunning: loading,
    control: reference.control,
    error,
    problem,
    clearError,
  };
}
