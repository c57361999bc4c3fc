import { getFirstMeaningfulPathSegment, getLinkPieces, TabBarRoutes } from '@/navigation/routes';

export const TabBarItemType = { PAGE: 'PAGE', SEARCH: 'SEARCH', MENU: 'MENU' } as const;
export const DisplayTabBarItem = {
  ALL: 'ALL',
  LOGGED_IN: 'LOGGED_IN',
  NOT_LOGGED_IN: 'NOT_LOGGED_IN',
} as const;

/** One tab as the server sends it. Only the three texts are checked: the rest may hold anything. */
export type TabBarItem = {
  id: string;
  name: string;
  /** The address of an SVG picture, or its markup. */
  icon: string;
  deeplink?: string | null;
  type?: string;
  enabled?: boolean;
  displayFor?: string;
  showAvailableBonusCount?: boolean;
};

const isTabBarItem = (entry: unknown): entry is TabBarItem => {
  const { id, name, icon } = (entry ?? {}) as Record<string, unknown>;
  return typeof id === 'string' && typeof name === 'string' && typeof icon === 'string';
};

/** Reads the settings text. Unusable items are left out, of equal ids the first stays; a text without any item fails. */
export function parseTabBarItems(text: string): TabBarItem[] {
  const entries: unknown = JSON.parse(text);
  if (!Array.isArray(entries)) throw new TypeError('The tab bar settings are no list');
  const items = new Map<string, TabBarItem>();
  for (const entry of entries) {
    if (isTabBarItem(entry) && !items.has(entry.id)) items.set(entry.id, entry);
  }
  if (entries.length > 0 && items.size === 0) throw new TypeError('The tab bar settings hold no tab');
  return [...items.values()];
}

const routesBySegment = new Map<string, TabBarRoutes>([
  ['home', TabBarRoutes.Home],
  ['sport', TabBarRoutes.Sport],
  ['promo', TabBarRoutes.Promo],
  ['casino', TabBarRoutes.Games],
  ['games', TabBarRoutes.Games],
  ['exchange', TabBarRoutes.Exchange],
  ['menu', TabBarRoutes.Menu],
  ['search', TabBarRoutes.Search],
]);

function getInternalTabRoute(link: string | null | undefined, type: string | undefined) {
  switch (type) {
    case TabBarItemType.PAGE:
      return routesBySegment.get(getFirstMeaningfulPathSegment(link) ?? '');
    case TabBarItemType.MENU:
      return TabBarRoutes.Menu;
    case TabBarItemType.SEARCH:
      return TabBarRoutes.Search;
    default:
      return undefined;
  }
}

/** The tab that an item stands for. A page whose link leads to none is known by its name. */
export const getTabBarItemRoute = ({ deeplink, name, type }: TabBarItem): TabBarRoutes | undefined =>
  getInternalTabRoute(deeplink, type) ?? getInternalTabRoute(name, type);

/** The second part of an item's link: in a casino link the list of games that has a tab of its own. */
export const getTabBarItemSlug = ({ deeplink }: TabBarItem): string | undefined =>
  getLinkPieces(deeplink ?? '').filter(Boolean)[1];
