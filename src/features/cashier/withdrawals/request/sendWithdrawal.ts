import { awaitWithdrawal, createWithdrawal, fetchWithdrawals } from '@/entities/withdrawals';
import { rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';
import { changeRequest, forgetRequest, noteRequest, receiveWithdrawals } from './sentWithdrawals';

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
    if (isRefusal(failure)) throw failure;
    return undefined;
  }
}

/**
 * Asks for one withdrawal. Rejects when none was made: because the server refused, or because nothing could be sent.
 * In all other cases the list of withdrawals is compared with the one from before.
 */
export async function sendWithdrawal(input: Input): Promise<WithdrawalOutcome> {
  const isSamePlayer = rememberPlayer();
  const listed = await fetchWithdrawals();
  if (!isSamePlayer()) throw new Error('Another player has signed in');
  const request = noteRequest(input.amount, listed);
  try {
    const answer = await ask(input);
    const { id, redirectUrl } = answer?.withdrawal ?? {};
    if (id) changeRequest(request, { id: String(id) });
    // There is nothing left to find out, and no id to find it by.
    else if (answer) forgetRequest(request);
    if (redirectUrl) return { status: 'page', url: redirectUrl };
    if (answer && !id) return { status: 'booked' };

    const found = await awaitWithdrawal(
      (withdrawals) => receiveWithdrawals(withdrawals).get(request),
      BOOKING_LIMIT_MS,
    );
    if (found?.redirectUrl) return { status: 'page', url: found.redirectUrl };
    if (found) return { status: 'booked' };
    return { status: id ? 'accepted' : 'unsure' };
  } catch (refusal) {
    forgetRequest(request);
    throw refusal;
  } finally {
    changeRequest(request, { isSending: false });
  }
}
