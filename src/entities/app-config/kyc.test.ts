import {
  isDepositBlockedByKyc,
  isKycRequiredBeforeWithdrawal,
  KycConfiguration,
  parseKycConfiguration,
} from './kyc';

test.each([
  ['beforeDeposit', undefined, true],
  ['beforeDeposit', 'PROCESSING', true],
  ['beforeDeposit', 'CONFIRMED', false],
  ['beforeWithdrawal', undefined, false],
  [undefined, undefined, false],
])('deposits under "%s" for a player who is %s: blocked %s', (configuration, status, blocked) => {
  expect(isDepositBlockedByKyc(configuration, status)).toBe(blocked);
});

test.each([
  ['none', true, true],
  ['none', false, false],
  ['beforeDeposit', false, true],
  ['beforeWithdrawal', null, true],
  [undefined, undefined, false],
])(
  'withdrawals under "%s" with the demand on the player %s: verified first %s',
  (configuration, flag, required) => {
    expect(isKycRequiredBeforeWithdrawal(configuration, flag)).toBe(required);
  },
);

test('only the server’s own words are a verification setting', () => {
  expect(parseKycConfiguration('beforeDeposit')).toBe(KycConfiguration.BEFORE_DEPOSIT);
  expect(['BEFORE_DEPOSIT', '', null, undefined].map(parseKycConfiguration)).toEqual([
    null,
    null,
    null,
    null,
  ]);
});
