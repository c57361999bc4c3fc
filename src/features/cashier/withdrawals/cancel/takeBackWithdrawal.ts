import { formatStatus } from '@/entities/transactions';
import { cancelWithdrawal, fetchWithdrawals, refreshSummary } from '@/entities/withdrawals';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isRefusal } from '@/shared/submission';
import { noteCancellation } from '../request/sentWithdrawals';

type Outcome = 'cancelled' | 'refused' | 'unknown';

/** More than anybody has waiting. */
const NEWEST = 50;
const ANSWER_LIMIT_MS = 6_000;

/** Withdrawals whose cancellation was sent and has had no clear answer. Outlives the screen. */
const useUnanswered = createPlayerStore<{ readonly ids: readonly number[] }>(() => ({ ids: [] }));

const setUnanswered = (id: number, isUnanswered: boolean): void => {
  const others = useUnanswered.getState().ids.filter((each) => each !== id);
  useUnanswered.setState({ ids: isUnanswered ? [...others, id] : others });
};

type Withdrawals = Awaited<ReturnType<typeof fetchWithdrawals>>;

/** Undefined while the withdrawal may still be cancelled. */
function readOutcome(withdrawals: Withdrawals, id: number): Outcome | undefined {
  const found = withdrawals.find(({ withdrawalId }) => Number(withdrawalId) === id);
  const status = formatStatus(found?.status);
  if (status === 'pending' || status === 'processing') return undefined;
  return status === 'cancelled' ? 'cancelled' : 'refused';
}

async function send(id: number): Promise<Outcome> {
  try {
    const answer = await cancelWithdrawal(id);
    if (answer?.success) return 'cancelled';
    return answer?.success === false ? 'refused' : 'unknown';
  } catch (failure) {
    return isRefusal(failure) ? 'refused' : 'unknown';
  }
}

/** Looks for some seconds what has become of the withdrawal; `open` is the outcome while it can still be cancelled. */
async function look(id: number, open?: Outcome): Promise<Outcome | undefined> {
  const outcome = await askUntilSettled(
    () => fetchWithdrawals(NEWEST),
    (withdrawals) => readOutcome(withdrawals, id) ?? open,
    ANSWER_LIMIT_MS,
  );
  if (outcome === 'cancelled') void refreshSummary();
  return outcome;
}

async function settle(id: number): Promise<Outcome> {
  const isSamePlayer = rememberPlayer();
  const wasUnanswered = useUnanswered.getState().ids.includes(id);
  const earlier = wasUnanswered ? await look(id, 'unknown') : undefined;
  if (earlier && earlier !== 'unknown') return earlier;
  // The request would leave in the next player's name.
  if (!isSamePlayer()) return 'unknown';

  setUnanswered(id, true);
  const answer = await send(id);
  if (answer === 'cancelled') return answer;
  // While the server is at work on an earlier request it refuses others.
  const otherwise = wasUnanswered ? 'unknown' : answer;
  return (await look(id, otherwise === 'refused' ? otherwise : undefined)) ?? otherwise;
}

/**
 * Cancels a withdrawal. Where the answer is missing the withdrawal's own status decides, and also where the server
 * refuses: an earlier press may have cancelled it.
 */
export async function takeBackWithdrawal(id: number): Promise<Outcome> {
  const outcome = await settle(id);
  if (outcome !== 'unknown') setUnanswered(id, false);
  if (outcome === 'cancelled') noteCancellation();
  return outcome;
}
