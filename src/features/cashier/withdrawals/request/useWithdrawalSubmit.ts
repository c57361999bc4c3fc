import { findBankAccountById, isDinaVerificationRequired } from '@/entities/payment-methods';
import { useCurrency, useProfile } from '@/entities/profile';
import { mapFormToAccount, type usePaymentStepper } from '@/features/payment-form';
import { ProfileStackRoutes } from '@/navigation/routes';
import { sendFirebaseWithdrawButtonSubmitEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { isWebViewSupportedUrl } from '@/shared/lib/urls';
import { withTimeout } from '@/shared/lib/withTimeout';
import { rememberPlayer } from '@/shared/session';
import { type Outcome, useSubmission } from '@/shared/submission';
import { showToastError, showToastSuccess, showToastWarning } from '@/shared/ui';
import { toMinorUnits } from '../../toMinorUnits';
import type { useWithdrawalFee } from '../fee/useWithdrawalFee';
import { getAmountToReceive } from '../fee/withdrawalFee';
import { useProfileNavigation } from '../useProfileNavigation';
import { sendWithdrawal, type WithdrawalOutcome } from './sendWithdrawal';
import type { WithdrawalFormState } from './useWithdrawalForm';
import {
  getWithdrawalSubmitError,
  reportWithdrawalFailure,
  WITHDRAWAL_ERROR_TEXTS,
} from './withdrawalFailure';

const DINA_LIMIT_MS = 4_000;
const FEE_LIMIT_MS = 3_000;

/** Pays to cards that need no verification. */
export const isZintaroPaymentSystem = (system: string | null | undefined): boolean =>
  system?.trim().toLowerCase() === 'zintaro';

type Props = {
  withdrawal: WithdrawalFormState;
  stepper: ReturnType<typeof usePaymentStepper>;
  fee: ReturnType<typeof useWithdrawalFee>;
};

/** From the press on "Withdraw" to the withdrawal, or to the payment page where the player completes it. */
export function useWithdrawalSubmit({ withdrawal, stepper, fee: { feeInfo, refetchFee } }: Props) {
  const { t } = useTranslation(['withdrawalRequestScreen', 'paymentSteps', 'withdrawals']);
  const navigation = useProfileNavigation();
  const currency = useCurrency();
  const { submit, isRunning } = useSubmission({ lock: 'withdrawal', texts: WITHDRAWAL_ERROR_TEXTS });
  const { form, method, accounts } = withdrawal;

  const tell = ({ status }: WithdrawalOutcome) => {
    if (status === 'booked') showToastSuccess(t('success.requestHasBeenSent'));
    if (status === 'accepted') showToastWarning(t('success.requestIsProcessing'));
  };

  /**
   * The fee is higher than the one shown: another phone or a new day may have used up the free withdrawals. A slow
   * answer is only waited for when no fee was shown, a failed one holds nothing up.
   */
  const getsLess = async (amount: number): Promise<boolean> => {
    const expected = feeInfo ? getAmountToReceive(amount, feeInfo) : amount;
    const present = await (feeInfo ? withTimeout(refetchFee(), FEE_LIMIT_MS) : refetchFee());
    return !!present && getAmountToReceive(amount, present) < expected;
  };

  /** A player who has left the form still learns what became of his money. */
  const tellElsewhere = (outcome: Outcome<{ sent: WithdrawalOutcome } | 'fee-risen'>) => {
    if (outcome.status !== 'done') showToastError(outcome.text);
    else if (outcome.value === 'fee-risen') showToastWarning(t('fee.hasRisen'));
    else if (outcome.value.sent.status === 'page') showToastWarning(t('withdrawals:completeWithdrawal'));
    else if (outcome.value.sent.status === 'unsure') showToastWarning(t('withdrawals:outcomeUnknown'));
  };

  const finish = (sent: WithdrawalOutcome, needsDina: boolean) => {
    if (sent.status === 'unsure') return;
    void refetchFee();
    if (sent.status === 'page') {
      if (stepper.isTwoStepEnabled && isWebViewSupportedUrl(sent.url)) stepper.goToPaymentStep(sent.url);
      else navigation.replace(ProfileStackRoutes.WithdrawalGate, { url: sent.url });
      return;
    }
    navigation.popTo(ProfileStackRoutes.Withdrawal, needsDina ? { showDinaVerification: true } : undefined);
  };

  const fail = ({ status, failure, text }: Exclude<Outcome<never>, { status: 'done' }>) => {
    // What was sent is reported with the server's answer.
    if (status === 'unsent') reportWithdrawalFailure(failure);
    if (getWithdrawalSubmitError(failure).isWrongAmount) {
      void Promise.all([refetchFee(), useProfile.getState().loadProfileInBackground()]);
    }
    showToastError(text);
  };

  const send = form.handleSubmit(async (values) => {
    const selectedBankAccount = findBankAccountById(accounts.bankAccounts, values.bankAccount);
    if (accounts.isNeeded && !selectedBankAccount) {
      showToastError(t('form.bankAccountEmpty'));
      return;
    }
    const isSamePlayer = rememberPlayer();
    const outcome = await submit(async () => {
      if (await getsLess(Number(values.amount))) return 'fee-risen';
      if (!isSamePlayer()) throw new Error('Another player has signed in');
      form.savePaymentFormData();
      const sent = await sendWithdrawal({
        amount: toMinorUnits(values.amount ?? ''),
        paymentMethodId: method.id,
        paymentMethod: method.name ?? '',
        paymentMethodTitle: method.title,
        currency,
        account: mapFormToAccount('withdrawal', form.fields, values, { selectedBankAccount }),
      });
      // At once, also while he is on another tab: it is his money.
      if (isSamePlayer()) tell(sent);
      const mayNeedDina = sent.status !== 'page' && !isZintaroPaymentSystem(method.paymentSystem);
      return { sent, needsDina: mayNeedDina && (await isDinaVerificationRequired(DINA_LIMIT_MS)) };
    }, tellElsewhere);
    if (!outcome) return;
    if (outcome.status !== 'done') fail(outcome);
    else if (outcome.value === 'fee-risen') showToastWarning(t('fee.hasRisen'));
    else finish(outcome.value.sent, outcome.value.needsDina);
  });

  const press = () => {
    if (isRunning) return;
    if (stepper.aggregatorUrl) {
      stepper.goToPaymentStep(stepper.aggregatorUrl);
      return;
    }
    sendFirebaseWithdrawButtonSubmitEvent(form.getValues('amount') ?? '');
    if (stepper.hasCreatedOperation) showToastWarning(t('paymentSteps:previousWithdrawalPending'));
    void send();
  };

  return { press, isRunning };
}
