import { BankCardsStatus } from '@/shared/api/federated';
import {
  formatBankCardMaskedPan,
  formatBankCardSystem,
  hasUnverifiedDinaCard,
  isVerificationPossible,
} from '.';
import { newestFirst } from './newestFirst';

test.each([
  ['400000******1007', '4000-00xx-xxxx-1007'],
  ['1234', 'xxxx-xxxx-xxxx-1234'],
  ['4000 00XX-XXXX 1007', '4000-00xx-xxxx-1007'],
  ['4000001234567890007', '0001-2345-6789-0007'],
  [' - ', ' - '],
])('the card %j is written as %j', (maskedPan, written) => {
  expect(formatBankCardMaskedPan(maskedPan)).toBe(written);
});

test.each([
  [' VISA ', 'Visa'],
  ['amex', 'Amex'],
  ['  ', '  '],
])('the card system %j is written as %j', (system, written) => {
  expect(formatBankCardSystem(system)).toBe(written);
});

test.each([
  [' DINA', BankCardsStatus.Review, true],
  ['dina', BankCardsStatus.Rejected, true],
  ['dina', BankCardsStatus.Verified, false],
  ['dina', BankCardsStatus.NotRequired, false],
  ['dinamo', BankCardsStatus.Rejected, false],
])('a card of %j in %s waits for its verification: %s', (cardSystem, status, waits) => {
  expect(hasUnverifiedDinaCard([{ cardSystem, status }])).toBe(waits);
});

test('what was added last comes first, and an invalid time moves nothing', () => {
  const entries = [
    { id: 1, createdAt: '2026-01-01T00:00:00Z' },
    { id: 2, createdAt: '2026-03-01T00:00:00Z' },
    { id: 3, createdAt: '2026-03-01T00:00:00Z' },
  ];
  expect(newestFirst(entries).map(({ id }) => id)).toEqual([2, 3, 1]);
  expect(newestFirst([{ createdAt: null }, { createdAt: 'soon' }])).toEqual([
    { createdAt: null },
    { createdAt: 'soon' },
  ]);
});

test('identity can be verified while nothing has been decided or is being decided', () => {
  const statuses = [
    'NOT_CONFIRMED',
    'REJECTED',
    'EXPIRED',
    'CONFIRMED',
    'PROCESSING',
    'DENIED',
    '',
    undefined,
  ];
  expect(statuses.map(isVerificationPossible)).toEqual([true, true, true, false, false, false, false, false]);
});
