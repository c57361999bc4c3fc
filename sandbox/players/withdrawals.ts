import type { Context } from '../context';
import type { Payment } from './ledger';
import type { Player } from './player';

type Transaction = Player['transactions'][number];

const isToday = ({ createdAt }: Transaction) =>
  createdAt?.slice(0, 10) === new Date().toISOString().slice(0, 10);

/** What the next withdrawal costs: some each day are free, the others cost 5 %. */
export function withdrawalFee({ holds, player }: Context) {
  if (holds('fee-none'))
    return { feePercentage: null, freeWithdrawalsPerDay: null, remainingFreeWithdrawals: null };
  const perDay = holds('fee-always') ? 0 : holds('fee-exhausted') ? 1 : 2;
  const used = player().transactions.filter(
    (each) => each.type === 'WITHDRAWAL' && each.status !== 'CANCELLED_BY_USER' && isToday(each),
  ).length;
  return {
    feePercentage: 5,
    freeWithdrawalsPerDay: perDay,
    remainingFreeWithdrawals: holds('fee-exhausted') ? 0 : Math.max(0, perDay - used),
  };
}

/** What the casino keeps of an amount: whole units of the currency, and at least one. All in minor units. */
export function feeOf(amount: number, context: Context): number {
  const { feePercentage, remainingFreeWithdrawals } = withdrawalFee(context);
  if (feePercentage === null || (remainingFreeWithdrawals ?? 0) > 0) return 0;
  return Math.max(1, Math.floor((amount * feePercentage) / 10_000 + 0.5)) * 100;
}

/** A withdrawal that will not be paid: its money can be played with again. */
export function endWithdrawal(player: Player, withdrawal: Transaction, status: string): void {
  withdrawal.status = status;
  const { balance } = player.user;
  balance.lockedAmount = Math.max(0, (balance.lockedAmount ?? 0) - (withdrawal.amount ?? 0));
}

/** The player has been on its page: there is nothing left to complete. */
export function completeWithdrawal({ player, transaction }: Payment, hasFailed: boolean): void {
  if (transaction?.status !== 'PENDING') return;
  transaction.redirectUrl = null;
  if (hasFailed) endWithdrawal(player, transaction, 'REJECTED_BY_PAYMENT_SYSTEM');
}

const LATE_MS = 15_000;

/** It can take a while until the casino counts new withdrawals, and transfers by hand. */
export const isListed =
  ({ holds }: Context) =>
  ({ type, status, createdAt }: Transaction): boolean => {
    const isTransfer = type === 'DEPOSIT' && status === 'PENDING';
    const isLate =
      (type === 'WITHDRAWAL' && holds('late-withdrawals')) || (isTransfer && holds('late-transfers'));
    return !isLate || Date.now() - Date.parse(createdAt ?? '') > LATE_MS;
  };
