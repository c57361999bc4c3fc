import {
  type ActiveUserBonus,
  BonusStatus,
  computeWagerPercentage,
  getMinDeposit,
  getPromoItemKey,
  getRewardText,
  getStatusLabel,
  isBonusEligibleForMethod,
  isMiniBonusVisible,
  mapMiniBonusCardData,
  mapPromoPageItem,
  type PromoItem,
} from '.';
import { formatWagerAmount } from './wagering';

const held = (fields: object) => ({ __typename: 'UserBonus', id: 1, ...fields }) as PromoItem;
const offer = (fields: object) => ({ __typename: 'Bonus', id: 1, ...fields }) as PromoItem;
const spins = (freespinSettings: object): object => ({ casinoSettings: { freespinSettings } });
const readable = (text: string) => text.replace(/\u00a0/g, ' ');

test.each<[string, { levels?: unknown[] }, number]>([
  ['the first level, not the smallest', { minDeposit: 1_000, levels: [50_000, 10_000] }, 500],
  ['the first level that names an amount', { minDeposit: 1_000, levels: [null, 10_050] }, 100.5],
  ['its own amount, when no level names one', { minDeposit: 300, levels: [null] }, 300],
  ['that of fixed free spins', spins({ freespinsCalculation: 'fixed', minDeposit: 25_000 }), 250],
  [
    'that of free spins by deposit',
    spins({ freespinsCalculation: 'depositBased', depositBasedLevels: [{}, { depositAmountFrom: 700 }] }),
    7,
  ],
  ['nothing', spins({ minDeposit: 700 }), 0],
])('the least deposit for a bonus is %s', (_, { levels, ...bonus }: { levels?: unknown[] }, amount) => {
  const depositBasedBonusLevels = levels?.map((depositAmountFrom) => ({ depositAmountFrom }));
  expect(getMinDeposit({ ...bonus, depositBasedBonusLevels } as ActiveUserBonus)).toBe(amount);
});

test.each([
  [{ paymentMethodEligibility: 'all' }, undefined, false],
  [{ paymentMethodEligibility: 'all' }, {}, true],
  [{}, { backofficeId: '7' }, true],
  [{ paymentMethodEligibility: 'custom' }, { backofficeId: '7' }, false],
  [{ paymentMethodEligibility: 'custom', eligiblePaymentMethods: ['7'] }, { backofficeId: '7' }, true],
  [{ paymentMethodEligibility: 'custom', eligiblePaymentMethods: [''] }, { backofficeId: '' }, false],
])('a bonus %p with the method %p: %p', (bonus, method, isEligible) => {
  expect(isBonusEligibleForMethod(bonus, method)).toBe(isEligible);
});

test.each([
  [held({ bonusType: 'Freespin' }), '0 FS'],
  [offer({ type: 'Welcome', ...spins({ freespinsCount: 50 }) }), '50 FS'],
  [
    offer({
      type: 'Retention',
      ...spins({
        freespinsCalculation: 'depositBased',
        depositBasedLevels: [{ freespinsCount: 10 }, { freespinsCount: 50 }, {}],
      }),
    }),
    'Up to 50 FS',
  ],
  [offer({ type: 'Welcome', bonusPercentage: 100, maxBonusAmount: 500 }), '100% up to ₹ 500.00'],
  [offer({ type: 'Retention', bonusPercentage: 100, bonusAmount: 20 }), '₹ 20.00'],
  [held({ bonusType: 'Retention', bonusAmount: 0, bonusName: 'Reload' }), 'Reload'],
  [held({ bonusType: 'Cashback', cashbackPercentage: 10 }), 'Cashback 10%'],
  [offer({ type: 'Cashback', name: 'Friday' }), 'Friday'],
  [offer({ type: 'Manual', miniBonusName: '', name: 'Gift', ...spins({ freespinsCount: 5 }) }), 'Gift'],
  [held({ bonusName: 'Something new' }), 'Something new'],
])('the reward of %p is "%s"', (item, text) => {
  expect(readable(getRewardText(item, 'INR'))).toBe(text);
});

test('wagered amounts are cut, never rounded up, and lose no cent to binary fractions', () => {
  expect(computeWagerPercentage(29, 100)).toBe(29);
  expect(computeWagerPercentage(1, 3)).toBe(33);
  expect(computeWagerPercentage(5, 0)).toBe(0);
  const texts = [19.99, 10.999, 100, 1e-9].map((amount) => formatWagerAmount(amount, false, 'INR'));
  expect(texts.map(readable)).toEqual(['₹ 19.99', '₹ 10.99', '₹ 100.00', '₹ 0.00']);
  expect(readable(formatWagerAmount(12_345.9, true, 'INR'))).toBe('₹ 123.45');
});

test.each([
  ['a running bonus', held({ displayInMiniBonuses: true, status: BonusStatus.ACTIVE }), true],
  ['a lost one', held({ displayInMiniBonuses: true, status: BonusStatus.FAILED }), false],
  ['one that is not meant for it', held({ status: BonusStatus.ACTIVE }), false],
  ['an offer', offer({ displayInMiniBonuses: true }), true],
  ['an offer that is not meant for it', offer({ displayInMiniBonuses: null }), false],
  ['an offer without the setting', offer({}), true],
])("the home's small cards and %s", (_, item, isVisible) => {
  expect(isMiniBonusVisible(item)).toBe(isVisible);
});

test('a bonus and an offer with the same id are told apart, and null entries do not matter', () => {
  const lists = { labels: [null, { text: 'Hot' }], content: null };
  const bonus = held({ ...lists, status: 'SUCCESS', minDeposit: 0, ...spins({ gameIds: [null, 7] }) });
  const other = offer({ ...lists, name: 'Reload', bonusAmount: 5, minDeposit: 10 });
  expect([bonus, other].map(getPromoItemKey)).toEqual(['user-1', 'promo-1']);

  expect(mapPromoPageItem(bonus)).toMatchObject({
    ...{ bonusType: 'USER', title: '', status: 'SUCCESS', deposit: false },
    ...{ labels: [{ text: 'Hot' }], content: [], freespinGameIds: [7] },
  });
  const mapped = mapPromoPageItem(other);
  expect(mapped).toMatchObject({ bonusType: 'PROMO', title: 'Reload', deposit: true });
  expect([mapped.status, mapped.bonusAmount]).toEqual([undefined, undefined]);

  expect(mapMiniBonusCardData(bonus, '5 FS')).toMatchObject({ statusLabel: 'Succeeded', showStatus: true });
  expect(mapMiniBonusCardData(held({ status: 'FAILED' }), '')).toMatchObject({
    ...{ statusLabel: 'Failed', showStatus: false },
  });
  expect([getStatusLabel('EXPIRED'), getStatusLabel('news'), getStatusLabel(null)]).toEqual(['', '', '']);
});
