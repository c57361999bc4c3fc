import { useRef } from 'react';
import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import { useTranslation } from '@/shared/i18n';
import { rememberPlayer } from '@/shared/session';
import { isRefusal, RefusedError, useSubmission } from '@/shared/submission';
import { hasActiveManualDeposit } from './activeManualDeposit';
import { createManualDeposit } from './manualDeposit';
import { dispatchDeposit } from './useDeposits';

/** The lock of every request of a manual transfer. */
export const TRANSFER_LOCK = 'transfer';

/** The whole reference. No character is removed, because each one counts. */
export const REFERENCE_NUMBER_REGEX = /^[A-Za-z0-9]{12,22}$/;

const INVALID_REFERENCE: readonly unknown[] = [
  PaymentGatewayGraphQLErrorKey.UNSUCCESSFUL_DEPOSIT,
  PaymentGatewayGraphQLErrorKey.INVALID_EXTERNAL_ID,
  PaymentGatewayGraphQLErrorKey.EXTERNAL_ID_ALREADY_USED,
];

type Deposit = Parameters<typeof createManualDeposit>[0];

/**
 * Sends the reference of a transfer. When the answer gets lost, an open manual deposit says that it has arrived: before
 * the player could begin, there was none.
 */
export function useManualDepositSubmit(lock: string) {
  const { t } = useTranslation('depositScreen');
  const { submit, isRunning, problem, clearProblem } = useSubmission({ lock });
  const isUnsure = useRef(false);

  async function send(deposit: Deposit): Promise<void> {
    const isSamePlayer = rememberPlayer();
    const tell = (type: 'transferEnded' | 'transferRefused') => isSamePlayer() && dispatchDeposit({ type });
    // From here on the casino knows whether there is a transfer.
    dispatchDeposit({ type: 'transferSent' });
    try {
      await create(deposit);
      tell('transferEnded');
    } catch (failure) {
      if (isRefusal(failure)) tell('transferRefused');
      throw failure;
    }
  }

  async function create(deposit: Deposit): Promise<void> {
    // A reference whose answer got lost is only sent again once the server says that it has not arrived.
    if (isUnsure.current && (await hasActiveManualDeposit())) return;
    try {
      await createManualDeposit(deposit);
    } catch (failure) {
      if (isRefusal(failure)) throw failure;
      isUnsure.current = true;
      if (await hasActiveManualDeposit()) return;
      isUnsure.current = false;
      throw new RefusedError();
    }
  }

  const getError = (failure: unknown) =>
    INVALID_REFERENCE.includes(getGraphQLErrorKey(failure)) ? 'invalidUTR' : 'somethingWentWrong';

  return {
    /** True once the casino has the reference; false when it has not, or the player has left. */
    submit: async (deposit: Deposit): Promise<boolean> =>
      (await submit(() => send(deposit)))?.status === 'done',
    loading: isRunning,
    error:
      problem?.status === 'refused'
        ? t(`manualDeposit.errorMessage.${getError(problem.failure)}`)
        : undefined,
    /** Problems that have nothing to do with the reference. */
    problem: problem?.status === 'refused' ? undefined : problem,
    clearError: clearProblem,
  };
}
