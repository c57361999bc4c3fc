import { createWithdrawal, fetchWithdrawals } from '@/entities/withdrawals';
import { sendAppMetricaWithdrawRequestedSentEvent } from '@/shared/analytics';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { rememberPlayer } from '@/shared/session';
import { assertAccepted, isUndone } from '@/shared/submission';
import { changeRequest, forgetRequest, noteRequest, receiveWithdrawals } from './sentWithdrawals';
import { reportWithdrawalFailure } from './withdrawalFailure';

type Input = Parameters<typeof createWithdrawal>[0];

/** `booked`: it is in the list of withdrawals. `accepted`: the server has it and will book it. */
export type WithdrawalOutcome =
  { status: 'booked' | 'accepted' | 'unsure' } | { status: 'page'; url: string };

const BOOKING_LIMIT_MS = 4_000;

/** Undefined when the answer got lost or says nothing. */
async function ask(input: Input): ReturnType<typeof createWithdrawal> {
  try {
    const answer = await createWithdrawal(input);
    assertAccepted(answer);
    return answer?.success ? answer : undefined;
  } catch (failure) {
    if (isUndone(failure)) throw failure;
    return undefined;
  }
}

/**
 * Asks for one withdrawal, and looks for it in the list of withdrawals. Rejects only when there is none for certain.
 * Statistics get the outcome here, since the player may have left the form.
 */
export async function sendWithdrawal(input: Input): Promise<WithdrawalOutcome> {
  const isSamePlayer = rememberPlayer();
  const request = noteRequest(input.amount);
  try {
    const answer = await ask(input);
    // The next player's list and statistics have nothing to do with it.
    if (!isSamePlayer()) return { status: 'unsure' };
    if (answer) sendAppMetricaWithdrawRequestedSentEvent('success');
    const { id, redirectUrl } = answer?.withdrawal ?? {};
    if (id) changeRequest(request, { id: String(id) });
    // There is nothing left to find out, and no id to find it by.
    else if (answer) forgetRequest(request);
    if (redirectUrl) return { status: 'page', url: redirectUrl };
    if (answer && !id) return { status: 'booked' };

    const found = await askUntilSettled(
      () => fetchWithdrawals(),
      (withdrawals) => receiveWithdrawals(withdrawals).get(request),
      BOOKING_LIMIT_MS,
    );
    if (found && !answer) sendAppMetricaWithdrawRequestedSentEvent('success');
    if (found?.redirectUrl) return { status: 'page', url: found.redirectUrl };
    if (found) return { status: 'booked' };
    return { status: id ? 'accepted' : 'unsure' };
  } catch (refusal) {
    forgetRequest(request);
    if (isSamePlayer()) reportWithdrawalFailure(refusal);
    throw refusal;
  } finally {
    changeRequest(request, { isSending: false });
  }
}
