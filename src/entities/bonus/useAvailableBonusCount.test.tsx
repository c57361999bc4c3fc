import { seam } from '@test/seam';
import { serverWrapper, settle } from '@test/server';
import { act, renderHook } from '@testing-library/react-native';
import { useAvailableBonusCount } from '.';

const offer = { __typename: 'Bonus', id: 1 };
const bonus = (id: number, status: string) => ({ __typename: 'UserBonus', id, status });

test('the badge counts the bonuses for the present player or visitor, and reloads when he changes or comes back', async () => {
  let items: object[] = [offer, { ...offer, id: 2 }, bonus(3, 'AVAILABLE')];
  const promoPageBonuses = jest.fn(() => ({ items }));
  const view = renderHook(useAvailableBonusCount, {
    initialProps: false,
    wrapper: serverWrapper('federated', { promoPageBonuses }),
  });
  await settle();
  expect(view.result.current).toBe(2);

  items = [offer, bonus(3, 'AVAILABLE'), bonus(4, 'ACTIVE')];
  view.rerender(true);
  await settle();
  expect(view.result.current).toBe(1);

  items = [offer, bonus(3, 'ACTIVE')];
  act(() => seam.setAppState('background'));
  act(() => seam.setAppState('active'));
  await settle();
  expect(view.result.current).toBeNull();
  expect(promoPageBonuses).toHaveBeenCalledTimes(3);
});
