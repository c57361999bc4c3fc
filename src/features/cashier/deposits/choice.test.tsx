import { act, renderHook } from '@testing-library/react-native';
import type { ActiveUserBonus } from '@/entities/bonus';
import { useDefaultDepositMethod } from '.';
import { collapseBonusInstances, getDepositBonusChoice } from './depositBonus';
import { useBonusEnds } from './useBonusEnds';
import { useDepositBonusSelection } from './useDepositBonusSelection';

const hours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString();

test.each([
  ['the one that ends first', { expiredAt: hours(5) }, { acceptedAt: hours(1), minutesToDeposit: 60 }, 1],
  ['the first of equals', { expiredAt: hours(5) }, { expiredAt: hours(5) }, 0],
  ['one that ends before one that does not', {}, { expiredAt: hours(5), minutesToDeposit: 0 }, 1],
  ['the one whose date can be read', { expiredAt: hours(5) }, { expiredAt: 'soon' }, 0],
  ['one that has not ended', { expiredAt: hours(-1) }, {}, 1],
])('of two instances of a bonus the player is offered %s', (_, first, second, expected) => {
  const held = [first, second].map((dates, index) => ({ bonusId: 7, index, ...dates }));
  const other = { bonusId: 8, index: 2 };
  const offered = collapseBonusInstances([...held, other] as unknown as ActiveUserBonus[]);
  expect(offered).toMatchObject([{ index: expected }, { index: 2 }]);
});

test('bonuses are reloaded whenever one ends, also when the others stay', () => {
  jest.useFakeTimers();
  const bonuses = [{ expiredAt: hours(-1) }, { expiredAt: hours(1) }, {}, { expiredAt: hours(40 * 24) }];
  const reload = jest.fn();
  renderHook(() => useBonusEnds(bonuses as ActiveUserBonus[], reload));
  const reloadsAfter = (ms: number) => {
    reload.mockClear();
    act(() => void jest.advanceTimersByTime(ms));
    return reload.mock.calls.length > 0;
  };
  expect([reloadsAfter(3_590_000), reloadsAfter(20_000), reloadsAfter(40 * 24 * 3_600_000)]).toEqual([
    false,
    true,
    true,
  ]);
  jest.useRealTimers();
});

const methods = ['card', 'bank', 'crypto'].map((id) => ({ id, backofficeId: id }));
const bonus = (campaignId: string, ...eligiblePaymentMethods: string[]) =>
  ({
    campaignId,
    bonusId: campaignId.length,
    paymentMethodEligibility: eligiblePaymentMethods.length > 0 ? 'custom' : 'all',
    eligiblePaymentMethods,
  }) as unknown as ActiveUserBonus;
const forAll = bonus('a');
const forBank = bonus('bb', 'bank');

function start(initial: { bonuses: ActiveUserBonus[]; link?: string; loading?: boolean }) {
  const { result, rerender } = renderHook(
    ({ bonuses, link, loading = false }: typeof initial) => {
      const method = useDefaultDepositMethod(loading ? [] : methods);
      const choice = useDepositBonusSelection({
        pendingBonuses: bonuses,
        bonusesLoading: loading,
        depositPaymentMethods: loading ? [] : methods,
        depositPaymentMethodsLoading: loading,
        selectedPaymentMethod: method.selectedPaymentMethod,
        initialCampaignId: link,
        onSelectMethod: method.isChosenByPlayer ? undefined : method.proposeMethod,
      });
      return { ...method, ...choice };
    },
    { initialProps: initial },
  );
  return {
    rerender,
    now: () => [result.current.selectedPaymentMethod?.id, result.current.selectedCampaignId],
    choose: (id: string) =>
      act(() => result.current.selectMethod(methods.find((method) => method.id === id) as never)),
    choice: () => result.current,
  };
}

test('a link brings its bonus, and the method that suits it, once both are known', () => {
  const { now, rerender, choose } = start({ bonuses: [], link: 'bb', loading: true });
  expect(now()).toEqual([undefined, undefined]);
  rerender({ bonuses: [forAll, forBank], link: 'bb' });
  expect(now()).toEqual(['bank', 'bb']);
  choose('card');
  expect(now()).toEqual(['card', undefined]);
  choose('bank');
  expect(now()).toEqual(['bank', 'bb']);
});

test('a method that the player has chosen stays, even if a link asks for another one', () => {
  const { now, rerender, choose } = start({ bonuses: [], link: 'bb' });
  choose('crypto');
  rerender({ bonuses: [forBank], link: 'bb' });
  expect(now()).toEqual(['crypto', undefined]);
});

test('the first bonus is proposed once; no bonus is a choice too', () => {
  const { now, choose, choice } = start({ bonuses: [bonus('ccc', 'card'), forAll] });
  expect(now()).toEqual(['card', 'ccc']);
  choose('bank');
  choose('card');
  expect(now()).toEqual(['card', undefined]);
  act(() => choice().selectBonus('a'));
  choose('bank');
  expect(now()).toEqual(['bank', 'a']);
  act(() => choice().selectBonus());
  choose('card');
  const { eligibleBonuses, selectedCampaignId } = choice();
  expect(getDepositBonusChoice(eligibleBonuses, selectedCampaignId)).toBe('WITHOUT_BONUS');
  expect(getDepositBonusChoice([], 'a')).toBeUndefined();
});
