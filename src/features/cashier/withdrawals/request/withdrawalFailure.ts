import { sendAppMetricaWithdrawRequestedSentEvent, sendFirebaseWithdrawErrorEvent } from '@/shared/analytics';
import { getGraphQLErrorKey, WalletGraphQLErrorKey } from '@/shared/api';
import { t } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { errorReporting } from '@/shared/platform/errorReporting';
import { type FailureTexts, RefusedError } from '@/shared/submission';

export const WITHDRAWAL_ERROR_TEXTS: FailureTexts = {
  [WalletGraphQLErrorKey.NO_SUCCESSFUL_DEPOSITS]: 'withdrawalRequestScreen:errors.noSuccessfulDeposits',
  [WalletGraphQLErrorKey.WRONG_AMOUNT]: 'withdrawalRequestScreen:errors.smthWentWrong',
};

/** The text of a failed withdrawal, and what else depends on the failure. */
export function getWithdrawalSubmitError(failure: unknown) {
  const key = getGraphQLErrorKey(failure);
  const messageKey = lookUp(WITHDRAWAL_ERROR_TEXTS, key);
  return {
    messageKey,
    /** The fee has changed meanwhile, or the balance. */
    isWrongAmount: key === WalletGraphQLErrorKey.WRONG_AMOUNT,
    analyticsReason: (messageKey ? key : failure instanceof Error ? failure.message : undefined) ?? '',
  };
}

/** Tells the statistics, and the error reports when we have no text of our own for the failure. */
export function reportWithdrawalFailure(failure: unknown): void {
  const { messageKey, analyticsReason } = getWithdrawalSubmitError(failure);
  // The server has answered, and gives no reason.
  const isDeclined = failure instanceof RefusedError;
  const reason = isDeclined ? t('withdrawalRequestScreen:errors.smthWentWrong') : analyticsReason;
  if (!messageKey && !isDeclined) errorReporting.captureException(failure);
  sendAppMetricaWithdrawRequestedSentEvent('failed', reason);
  sendFirebaseWithdrawErrorEvent(reason);
}
