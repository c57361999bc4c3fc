import { useForm } from 'react-hook-form';
import { useCurrency } from '@/entities/profile';
import { useRetentionModal } from '@/features/retention';
import { useGoBack } from '@/navigation/routes';
import { sendFirebaseDepositButtonSubmitEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { usePressLock } from '@/shared/submission';
import { showToastSuccess } from '@/shared/ui';
import {
  beginTransfer,
  dispatchDeposit,
  guardFirstManualDepositStep,
  ManualPaymentStep,
  TRANSFER_LOCK,
  useDeposits,
  useManualDepositStepper,
  useManualDepositSubmit,
} from '../deposits';
import { toMinorUnits } from '../toMinorUnits';
import type { DepositFormState } from './useDepositForm';

/** The second touch of a double press must not skip the step that the first one has opened. */
const STEP_PAUSE_MS = 400;

/** A deposit by a transfer that the player makes himself: the amount, where to send it, and its reference. */
export function useManualDeposit({ method, form, bonusInput, isTransferBegun }: DepositFormState) {
  const { t } = useTranslation('depositScreen');
  const goBack = useGoBack();
  const currency = useCurrency();
  const stepper = useManualDepositStepper(
    isTransferBegun ? ManualPaymentStep.details : ManualPaymentStep.amount,
  );
  const { currentStep } = stepper;
  const { isRunning, run } = usePressLock(TRANSFER_LOCK);
  const { submit, loading, error, problem, clearError } = useManualDepositSubmit(TRANSFER_LOCK);
  const reference = useForm({ mode: 'onChange', defaultValues: { referenceNumber: '' } });

  const goOn = async () => {
    stepper.handleNextStep();
    await new Promise((resolve) => setTimeout(resolve, STEP_PAUSE_MS));
  };

  const enterAmount = form.handleSubmit(async ({ amount = '' }) => {
    if (!method || !(await guardFirstManualDepositStep())) return;
    beginTransfer({ methodId: method.id, amount, bonus: bonusInput });
    await goOn();
  });

  const sendReference = reference.handleSubmit(async ({ referenceNumber }) => {
    const { transfer } = useDeposits.getState();
    if (!transfer) return;
    const isSent = await submit({
      amount: toMinorUnits(transfer.amount),
      currency,
      paymentMethod: method?.name ?? '',
      externalId: referenceNumber,
      ...(transfer.bonus ?? bonusInput),
    });
    if (!isSent) return;
    useRetentionModal.getState().clearScheduled();
    showToastSuccess(t('manualDeposit.successMessage'));
    goBack();
  });

  return {
    currentStep,
    isFirstStep: stepper.isFirstStep,
    async press(): Promise<void> {
      if (isRunning) return;
      sendFirebaseDepositButtonSubmitEvent(form.getValues('amount') ?? '');
      if (currentStep === ManualPaymentStep.amount) await run(() => enterAmount());
      else if (currentStep === ManualPaymentStep.details) await run(goOn);
      else await sendReference();
    },
    goBack() {
      if (currentStep === ManualPaymentStep.details) dispatchDeposit({ type: 'transferEnded' });
      stepper.handlePreviousStep();
    },
    /** Another method has been chosen. */
    reset() {
      dispatchDeposit({ type: 'transferEnded' });
      stepper.reset();
      clearError();
    },
    isRunning: isRunning || loading,
    control: reference.control,
    error,
    problem,
    clearError,
  };
}
