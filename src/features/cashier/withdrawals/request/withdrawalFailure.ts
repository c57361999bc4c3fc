import { getGraphQLErrorKey, WalletGraphQLErrorKey } from '@/shared/api';
import { lookUp } from '@/shared/lib/lookUp';
import type { FailureTexts } from '@/shared/submission';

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
