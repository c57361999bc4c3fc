import { getBankAccountBlockingVariant, isWithdrawalAllowedByDeposits } from './withdrawalBlock';

test.each([
  [[], 'no_accounts'],
  [['REVIEW', 'VERIFIED'], null],
  [['REVIEW', null], null],
  [['REVIEW', 'REJECTED'], 'under_review'],
  [['REJECTED', 'RECALLED', 'NOT_VERIFIED'], 'verify_required'],
  [['REJECTED', 'SOMETHING_NEW'], null],
])('accounts %j block a withdrawal by %s', (statuses, block) => {
  expect(getBankAccountBlockingVariant(statuses.map((status) => ({ status })))).toBe(block);
});

test.each([
  [true, false, 0, true],
  [false, true, 2, true],
  [false, true, undefined, false],
  [false, false, 2, false],
])('a deposit here %s, migrated %s with %s deposits: allowed %s', (here, isMigrated, there, isAllowed) => {
  const deposits = { hasSuccessfulDeposit: here, isMigrated, migratedDepositCount: there };
  expect(isWithdrawalAllowedByDeposits(deposits)).toBe(isAllowed);
});
