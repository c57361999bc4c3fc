/** What a withdrawal costs. All amounts are whole units of the player's currency, as he types them. */
export type WithdrawalFee = {
  /** Null: the casino takes nothing. */
  readonly feePercentage: number | null;
  readonly remainingFreeWithdrawals: number | null;
  readonly freeWithdrawalsPerDay: number | null;
};

export type WithdrawalFeeVariant = 'none' | 'freeAvailable' | 'freeExhausted' | 'fee';

export function getWithdrawalFeeVariant(fee: WithdrawalFee): WithdrawalFeeVariant {
  if (fee.feePercentage === null) return 'none';
  if (!fee.freeWithdrawalsPerDay) return 'fee';
  return (fee.remainingFreeWithdrawals ?? 0) > 0 ? 'freeAvailable' : 'freeExhausted';
}

export const getUsedFreeWithdrawals = (fee: WithdrawalFee): number =>
  Math.max(0, (fee.freeWithdrawalsPerDay ?? 0) - (fee.remainingFreeWithdrawals ?? 0));

/** Drops what binary fractions add: 1.4 % of 250 is 3.5, not 3.4999999999999996. */
const exact = (amount: number): number => Number(amount.toFixed(6));

/** The fee is a whole number, and at least 1. */
export function calculateWithdrawalFee(amount: number, percentage: number) {
  if (!(amount > 0)) return { feeAmount: 0, amountToReceive: 0 };
  const feeAmount = Math.max(1, Math.round(exact((amount * percentage) / 100)));
  return { feeAmount, amountToReceive: Math.max(0, exact(amount - feeAmount)) };
}

const isCharged = (fee: WithdrawalFee): boolean =>
  ['fee', 'freeExhausted'].includes(getWithdrawalFeeVariant(fee));

export const getAmountToReceive = (amount: number, fee: WithdrawalFee): number =>
  isCharged(fee) ? calculateWithdrawalFee(amount, fee.feePercentage ?? 0).amountToReceive : amount;

/** The fee would leave nothing of the amount. */
export const isWithdrawalFeeBlocking = (fee: WithdrawalFee, amount: number): boolean =>
  amount > 0 && getAmountToReceive(amount, fee) <= 0;
