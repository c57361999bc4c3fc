import { seam } from '@test/seam';
import { TabBarRoutes } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import { getTabBarItemRoute, getTabBarItemSlug, type TabBarItem } from './tabBarItem';
import { filterTabBarItems } from './useTabBarItems';
import { useTabBarStore } from './useTabBarStore';

const HOUR = 3_600_000;
const item = (more: Partial<TabBarItem> = {}): TabBarItem => ({
  id: 'id',
  name: 'Tab',
  icon: '<svg/>',
  type: 'PAGE',
  enabled: true,
  displayFor: 'ALL',
  ...more,
});

test.each<[Partial<TabBarItem>, TabBarRoutes | undefined, string | undefined]>([
  [{ deeplink: 'https://orvane.test/' }, TabBarRoutes.Home, undefined],
  [{ deeplink: 'https://orvane.test/casino?from=tab' }, TabBarRoutes.Games, undefined],
  [{ deeplink: ' orvane://Casino/live/more' }, TabBarRoutes.Games, 'live'],
  [{ deeplink: '/games/slots' }, TabBarRoutes.Games, 'slots'],
  [{ deeplink: '/elsewhere', name: 'Sport' }, TabBarRoutes.Sport, undefined],
  [{ name: 'Promo' }, TabBarRoutes.Promo, undefined],
  [{ deeplink: '/elsewhere', name: 'Live sport' }, undefined, undefined],
  [{ deeplink: '/promo', type: 'MENU' }, TabBarRoutes.Menu, undefined],
  [{ deeplink: '/promo', type: 'SEARCH' }, TabBarRoutes.Search, undefined],
  [{ deeplink: '/promo', type: 'BANNER' }, undefined, undefined],
])('%j stands for %s', (more, route, slug) => {
  expect(getTabBarItemRoute(item(more))).toBe(route);
  expect(getTabBarItemSlug(item(more))).toBe(slug);
});

test('each player sees the tabs that are for him', () => {
  const items = [
    item({ id: 'all', deeplink: '/' }),
    item({ id: 'off', deeplink: '/', enabled: false }),
    item({ id: 'nowhere' }),
    item({ id: 'player', deeplink: '/promo', displayFor: 'LOGGED_IN' }),
    item({ id: 'visitor', deeplink: '/promo', displayFor: 'NOT_LOGGED_IN' }),
    item({ id: 'exchange', deeplink: '/exchange', displayFor: 'WHOEVER' }),
  ];
  const shown = (isAuth: boolean, isExchangeEnabled: boolean) =>
    filterTabBarItems(items, { isAuth, isExchangeEnabled }).map(({ id }) => id);
  expect(shown(false, false)).toEqual(['all', 'visitor']);
  expect(shown(true, true)).toEqual(['all', 'player', 'exchange']);
});

describe('loading', () => {
  const initial = useTabBarStore.getState();
  const settings = (...ids: string[]) => JSON.stringify(ids.map((id) => item({ id })));
  const shownIds = () => useTabBarStore.getState().data.map(({ id }) => id);
  const storedText = () => seam.state.stored.get('tabbar.settings');
  let query: jest.SpyInstance;

  const answer = (tabBar: unknown) => query.mockResolvedValue({ data: { tabBarSettings: { tabBar } } });
  const store = (text: string | undefined, age: number | string) => {
    if (text) seam.state.stored.set('tabbar.settings', text);
    seam.state.stored.set('tabbar.timestamp', String(typeof age === 'number' ? Date.now() - age : age));
  };
  const load = () => useTabBarStore.getState().loadWithCache();

  beforeEach(() => {
    useTabBarStore.setState(initial, true);
    query = jest.spyOn(apolloClient, 'query').mockReset();
    jest.spyOn(console, 'error').mockImplementation(() => {});
  });

  test('young tabs are shown without a request, even when there are none', async () => {
    store(settings('a', 'b'), HOUR);
    await load();
    expect(shownIds()).toEqual(['a', 'b']);
    seam.state.stored.delete('tabbar.settings');
    await load();
    expect(query).not.toHaveBeenCalled();
  });

  test.each([3 * HOUR, -3 * HOUR, 'yesterday'])(
    'old tabs (%s) are shown before the server answers, and then the new ones',
    async (age) => {
      store(settings('old'), age);
      answer(settings('new'));
      const loading = load();
      expect(shownIds()).toEqual(['old']);
      await loading;
      expect(shownIds()).toEqual(['new']);
      expect(storedText()).toBe(settings('new'));
      await load();
      expect(query).toHaveBeenCalledTimes(1);
    },
  );

  test.each([
    ['an empty text', ''],
    ['no JSON', '<html>'],
    ['no list', '{"id":"a"}'],
    ['a list of nothing usable', '[null,1,{"id":"a"}]'],
  ])('%s changes nothing, and the next start requests them again', async (_, text) => {
    store(settings('old'), 3 * HOUR);
    answer(text);
    await load();
    expect(shownIds()).toEqual(['old']);
    expect(storedText()).toBe(settings('old'));
    await load();
    expect(query).toHaveBeenCalledTimes(2);
  });

  test('unusable items are left out, and of equal ids the first stays', async () => {
    answer(JSON.stringify([null, item({ id: 'a', name: 'First' }), { id: 'b' }, item({ id: 'a' })]));
    await load();
    expect(useTabBarStore.getState().data).toEqual([item({ id: 'a', name: 'First' })]);
  });

  test('a stored text that cannot be read is reported, and the next start requests a new one', async () => {
    store('{broken', HOUR);
    answer(settings('new'));
    await load();
    expect(seam.state.reports).toHaveLength(1);
    await load();
    expect(shownIds()).toEqual(['new']);
    expect(useTabBarStore.getState().loading).toBe(false);
  });
});
