import type { TabBarItem } from '@/features/tab-bar';
import { createTabScreens } from './tabScreens';

const item = (id: string, deeplink: string, more: Partial<TabBarItem> = {}): TabBarItem => ({
  id,
  name: id,
  icon: '<svg/>',
  deeplink,
  type: 'PAGE',
  ...more,
});
const screensOf = (items: TabBarItem[], availableBonusCount: number | null = null) =>
  createTabScreens({ items, availableBonusCount });
const isShown = ({ options }: ReturnType<typeof screensOf>[number]) => !options.tabBarItemStyle;

test('lists of games have tabs of their own beside the casino; the first item of a tab wins', () => {
  const screens = screensOf([
    item('live', '/casino/live'),
    item('sport', '/sport'),
    item('slots', '/games/slots'),
    item('more sport', '/sport/football'),
    item('casino', '/casino'),
  ]);
  expect(screens.filter(isShown).map(({ name, options }) => [name, options.title])).toEqual([
    ['live', 'live'],
    ['TabSport', 'sport'],
    ['slots', 'slots'],
    ['TabGames', 'casino'],
  ]);
  expect(screens[2]?.initialParams).toEqual({ customSlug: 'slots' });
});

test('every tab can be reached, and none twice', () => {
  const names = screensOf([item('live', '/casino/live'), item('home', '/')]).map(({ name }) => name);
  expect(names.slice(0, 2)).toEqual(['live', 'TabHome']);
  expect([...names].sort()).toEqual([
    'TabExchange',
    'TabGames',
    'TabHome',
    'TabMenu',
    'TabPromo',
    'TabSearch',
    'TabSport',
    'live',
  ]);
});

test.each([
  [true, 3, 3],
  [true, null, undefined],
  [false, 3, undefined],
])('an item that counts bonuses (%s), with %s of them', (showAvailableBonusCount, count, badge) => {
  const [promo] = screensOf([item('promo', '/promo', { showAvailableBonusCount })], count);
  expect(promo?.options.tabBarBadge).toBe(badge);
});
