import type { Profile } from '@/entities/profile';
import { getGateOutcome, getPaymentOutcome } from './getPaymentOutcome';
import { getRequiredConfirmation } from './getRequiredConfirmation';

jest.mock('@/shared/lib/getSiteHosts', () => ({ getSiteHosts: () => ['www.orvane.test', 'localhost:4000'] }));

const ELSEWHERE = 'https://pay.test';
test.each([
  ['https://orvane.test/', 'return', undefined],
  ['https://www.orvane.test/en/deposit_success', 'success', 'success'],
  ['https://orvane.test/deposit_fail/profile', 'failure', 'profile'],
  ['https://orvane.test/profile?back=/deposit_success', 'profile', 'profile'],
  ['https://orvane.test/withdrawal_success', 'return', undefined],
  ['http://localhost:4000/deposit_fail', 'failure', 'failure'],
  ['http://localhost:5000/deposit_fail', undefined, 'failure'],
  [`${ELSEWHERE}/deposit_success`, undefined, 'success'],
  [`${ELSEWHERE}/profile`, undefined, undefined],
  [`${ELSEWHERE}/start?return=https://orvane.test/deposit_success`, undefined, undefined],
  ['deposit_success', undefined, undefined],
])('%s means %s to a payment step, %s to a payment page', (url, step, gate) => {
  expect(getPaymentOutcome(url, 'deposit')).toBe(step);
  expect(getGateOutcome(url, 'deposit')).toBe(gate);
});

const contact = (deposit: boolean) => ({ deposit, withdrawal: false }) as never;
test.each([
  // required and confirmed: e-mail, phone
  [false, false, false, false, undefined, undefined],
  [true, false, true, false, 'phone, email', 'phone'],
  [true, false, true, true, 'email', undefined],
  [true, true, true, false, 'phone', undefined],
  [true, false, false, false, 'email', 'email'],
  [false, false, true, false, 'phone', 'phone'],
])(
  'e-mail required %s, confirmed %s; phone required %s, confirmed %s',
  (email, emailConfirmed, phone, phoneConfirmed, all, any) => {
    const ask = (logic: string, purpose: 'deposit' | 'withdrawal' = 'deposit') => {
      const profile = { phone: '1', emailConfirmed, phoneConfirmed } as Profile;
      const demands = { email: contact(email), phone: contact(phone), logic };
      const required = getRequiredConfirmation(demands, profile, purpose);
      return required && [required.type, required.nextType].filter(Boolean).join(', ');
    };
    expect([ask('all'), ask('any')]).toEqual([all, any]);
    expect(ask('all', 'withdrawal')).toBeUndefined();
  },
);

test('without a profile the e-mail address comes first', () => {
  const demands = { email: contact(true), phone: contact(true), logic: 'all' };
  expect(getRequiredConfirmation(demands, null, 'deposit')).toEqual({ type: 'email', nextType: 'phone' });
  expect(getRequiredConfirmation(null, null, 'deposit')).toBeUndefined();
});
