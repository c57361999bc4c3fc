import { formatStatus } from '@/entities/transactions';
import { cancelWithdrawal, fetchWithdrawals } from '@/entities/withdrawals';
import { isRefusal } from '@/shared/submission';

/** `waiting`: it has not been cancelled and still can be. */
type Outcome = 'cancelled' | 'refused' | 'waiting' | 'unknown';

/** More than anybody has waiting. */
const NEWEST = 50;

async function readStatus(id: number): Promise<string | undefined> {
  const withdrawals = await fetchWithdrawals(NEWEST).catch(() => []);
  const found = withdrawals.find(({ withdrawalId }) => Number(withdrawalId) === id);
  return found && formatStatus(found.status);
}

/**
 * Cancels a withdrawal. Where the answer is missing the withdrawal's own status decides, and also where the server
 * refuses: an earlier press may have cancelled it.
 */
export async function takeBackWithdrawal(id: number): Promise<Outcome> {
  let isRefused = false;
  try {
    const answer = await cancelWithdrawal(id);
    if (answer?.success) return 'cancelled';
    isRefused = answer?.success === false;
  } catch (failure) {
    isRefused = isRefusal(failure);
  }
  const status = await readStatus(id);
  if (status === 'cancelled') return 'cancelled';
  if (isRefused) return 'refused';
  if (status === undefined) return 'unknown';
  return status === 'pending' ? 'waiting' : 'refused';
}
