import { awaitWithdrawal, createWithdrawal, fetchWithdrawals } from '@/entities/withdrawals';
import { storage } from '@/shared/platform/storage';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';

type Input = Parameters<typeof createWithdrawal>[0];
type Withdrawal = Awaited<ReturnType<typeof fetchWithdrawals>>[number];

/** A request without an answer, and the ids of the withdrawals to which it would have been added. */
type Unsure = { readonly amount: number; readonly known: readonly string[] };

type State = {
  unsure: Unsure | undefined;
  /** Ids of those that the server has accepted in this run. Its list may be late with them. */
  accepted: readonly string[];
  /** How many of them have reached the server's list. */
  booked: number;
};

/** It outlives the form: opened anew, that does not look as if nothing had happened. */
export const useSentWithdrawals = createPlayerStore<State>(() => ({
  unsure: undefined,
  accepted: [],
  booked: 0,
}));

const KEY = 'unsureWithdrawal';

/** On the device from before the request is sent: the application may be closed before the answer. */
const keepOnDevice = ({ amount, known }: Unsure) => storage.set(KEY, [amount, ...known].join(' '));

/** After a restart of the application. */
export function takeUpUnsureWithdrawal(): void {
  const [amount, ...known] = storage.getString(KEY)?.split(' ') ?? [];
  if (amount) useSentWithdrawals.setState({ unsure: { amount: Number(amount), known } });
}

export function forgetUnsureWithdrawal(): void {
  storage.remove(KEY);
  useSentWithdrawals.setState({ unsure: undefined });
}

export const isUnsureWithdrawal = ({ amount, known }: Unsure, withdrawal: Withdrawal): boolean =>
  !known.includes(String(withdrawal.withdrawalId)) && Math.round((withdrawal.amount ?? 0) * 100) === amount;

/** `booked`: it stands among the withdrawals. `accepted`: the server has it and will book it. */
export type SentWithdrawal = { status: 'booked' | 'accepted' | 'unsure' } | { status: 'page'; url: string };

const noteBooked = () => useSentWithdrawals.setState(({ booked }) => ({ booked: booked + 1 }));

const BOOKING_LIMIT_MS = 4_000;

/**
 * Asks for one withdrawal. Fails when there is none: because the server refused, or because nothing could be sent.
 * After any other end the player's withdrawals are compared with those from before.
 */
export async function sendWithdrawal(input: Input): Promise<SentWithdrawal> {
  const isSamePlayer = rememberPlayer();
  const listed = (await fetchWithdrawals()).map(({ withdrawalId }) => String(withdrawalId));
  const unsure = { amount: input.amount, known: [...listed, ...useSentWithdrawals.getState().accepted] };
  if (!isSamePlayer()) throw new Error('Another player has signed in');
  const settle = () => isSamePlayer() && forgetUnsureWithdrawal();
  keepOnDevice(unsure);
  try {
    const answer = await createWithdrawal(input);
    assertAccepted(answer);
    if (answer?.success) {
      settle();
      const { id, redirectUrl } = answer.withdrawal ?? {};
      if (id && isSamePlayer())
        useSentWithdrawals.setState(({ accepted }) => ({ accepted: [...accepted, String(id)] }));
      if (redirectUrl) return { status: 'page', url: redirectUrl };
      if (!id) return { status: 'booked' };
      const found = await awaitWithdrawal(
        ({ withdrawalId }) => String(withdrawalId) === String(id),
        BOOKING_LIMIT_MS,
      );
      if (found && isSamePlayer()) noteBooked();
      return { status: found ? 'booked' : 'accepted' };
    }
  } catch (failure) {
    if (isRefusal(failure)) {
      settle();
      throw failure;
    }
  }

  const found = await awaitWithdrawal((each) => isUnsureWithdrawal(unsure, each), BOOKING_LIMIT_MS);
  if (found) {
    settle();
    if (isSamePlayer()) noteBooked();
    return found.redirectUrl ? { status: 'page', url: found.redirectUrl } : { status: 'booked' };
  }
  if (isSamePlayer()) useSentWithdrawals.setState({ unsure });
  return { status: 'unsure' };
}
