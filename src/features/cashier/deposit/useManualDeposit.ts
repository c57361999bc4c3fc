import { useForm } from 'react-hook-form';
import { useCurrency } from '@/entities/profile';
import { useRetentionModal } from '@/features/retention';
import { useGoBack } from '@/navigation/routes';
import { sendFirebaseDepositButtonSubmitEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { usePressLock } from '@/shared/submission';
import { showToastSuccess } from '@/shared/ui';
import {
  guardFirstManualDepositStep,
  ManualPaymentStep,
  toMinorUnits,
  type useManualDepositStepper,
  useManualDepositSubmit,
} from '../deposits';
import type { DepositFormState } from './useDepositForm';
import { DEPOSIT_LOCK } from './useOnlineDeposit';

/** The second touch of a double press must not skip the step that the first one has opened. */
const STEP_PAUSE_MS = 400;

type Props = { deposit: DepositFormState; stepper: ReturnType<typeof useManualDepositStepper> };

/** A deposit by a transfer that the player makes himself: the amount, where to send it, and its reference. */
export function useManualDeposit({ deposit, stepper }: Props) {
  const { method, form, bonusInput } = deposit;
  const { t } = useTranslation('depositScreen');
  const goBack = useGoBack();
  const currency = useCurrency();
  const { isRunning, run } = usePressLock(DEPOSIT_LOCK);
  const { submit, loading, error, problem, clearError } = useManualDepositSubmit(DEPOSIT_LOCK);
  const reference = useForm({ mode: 'onChange', defaultValues: { referenceNumber: '' } });

  const goOn = async () => {
    stepper.handleNextStep();
    await new Promise((resolve) => setTimeout(resolve, STEP_PAUSE_MS));
  };

  const enterAmount = form.handleSubmit(async () => {
    if (await guardFirstManualDepositStep()) await goOn();
  });

  const sendReference = reference.handleSubmit(async ({ referenceNumber }) => {
    const isSent = await submit({
      amount: toMinorUnits(form.getValues('amount') ?? ''),
      currency,
      paymentMethod: method?.name ?? '',
      externalId: referenceNumber,
      ...bonusInput,
    });
    if (!isSent) return;
    useRetentionModal.getState().clearScheduled();
    showToastSuccess(t('manualDeposit.successMessage'));
    goBack();
  });

  async function press(): Promise<void> {
    if (isRunning) return;
    sendFirebaseDepositButtonSubmitEvent(form.getValues('amount') ?? '');
    if (stepper.currentStep === ManualPaymentStep.amount) await run(() => enterAmount());
    else if (stepper.currentStep === ManualPaymentStep.details) await run(goOn);
    else await sendReference();
  }

  return {
    press,
    isRunning: isRunning || loading,
    control: reference.control,
    error,
    problem,
    clearError,
  };
}
