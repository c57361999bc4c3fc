import { serverWrapper, settle } from '@test/server';
import { act, renderHook } from '@testing-library/react-native';
import { useBonusesV2 } from '.';

const offer = { __typename: 'Bonus', id: 1 };
const bonus = (id: number, status: string | null) => ({ __typename: 'UserBonus', id, status });
const ids = (list: { id: number }[]) => list.map(({ id }) => id);

test('the promo page lists offers, running and finished bonuses; a failed load removes nothing', async () => {
  let answer: object | null = { success: false };
  const wrapper = serverWrapper('federated', { promoPageBonuses: () => answer });
  const { result } = renderHook(useBonusesV2, { wrapper });
  expect(result.current).toMatchObject({ loading: true, isLoaded: false });
  await settle();
  expect(result.current).toMatchObject({ loading: false, isLoaded: false, error: true });

  const items = [bonus(2, 'ACTIVE'), offer, bonus(3, 'SUCCESS'), bonus(4, null), bonus(5, 'news')];
  answer = { success: true, items };
  await act(() => result.current.refetch());
  await settle();
  for (const failed of [undefined, { success: false }, null]) {
    if (failed !== undefined) {
      answer = failed;
      await act(() => expect(result.current.refetch()).rejects.toThrow());
    }
    const { combinedBonuses, activeUserBonuses, endedUserBonuses, isLoaded } = result.current;
    expect([combinedBonuses, activeUserBonuses, endedUserBonuses].map(ids)).toEqual([[2, 1], [2], [3, 4, 5]]);
    expect(isLoaded).toBe(true);
  }
});
