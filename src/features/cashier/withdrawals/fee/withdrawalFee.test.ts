import {
  calculateWithdrawalFee,
  getAmountToReceive,
  getUsedFreeWithdrawals,
  getWithdrawalFeeVariant,
  isWithdrawalFeeBlocking,
} from './withdrawalFee';

test.each([
  [1000, 2.5, 25, 975],
  [10, 2.5, 1, 9],
  [30, 5, 2, 28],
  [250, 1.4, 4, 246],
  [12.34, 2.5, 1, 11.34],
  [0.5, 5, 1, 0],
  [100, 0, 1, 99],
  [Number.NaN, 5, 0, 0],
  [-5, 5, 0, 0],
])('of %s at %s %% the fee is %s and %s is left', (amount, percentage, feeAmount, amountToReceive) => {
  expect(calculateWithdrawalFee(amount, percentage)).toEqual({ feeAmount, amountToReceive });
});

test.each([
  // percentage, left, per day
  [null, 3, 3, 'none', 0, 100, false],
  [2.5, 1, 3, 'freeAvailable', 2, 100, false],
  [2.5, null, 3, 'freeExhausted', 3, 97, true],
  [0, null, null, 'fee', 0, 99, true],
  [5, 2, 0, 'fee', 0, 95, true],
])(
  '%s %% with %s of %s free withdrawals left',
  (feePercentage, left, perDay, variant, used, ofHundred, blocksOne) => {
    const fee = { feePercentage, remainingFreeWithdrawals: left, freeWithdrawalsPerDay: perDay };
    expect(getWithdrawalFeeVariant(fee)).toBe(variant);
    expect(getUsedFreeWithdrawals(fee)).toBe(used);
    expect(getAmountToReceive(100, fee)).toBe(ofHundred);
    expect(isWithdrawalFeeBlocking(fee, 1)).toBe(blocksOne);
    expect(isWithdrawalFeeBlocking(fee, 0)).toBe(false);
  },
);
