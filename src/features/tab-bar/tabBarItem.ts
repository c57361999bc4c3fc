import { getFirstMeaningfulPathSegment, getLinkPieces, TabBarRoutes } from '@/navigation/routes';

export const TabBarItemType = { PAGE: 'PAGE', SEARCH: 'SEARCH', MENU: 'MENU' } as const;
export const DisplayTabBarItem = {
  ALL: 'ALL',
  LOGGED_IN: 'LOGGED_IN',
  NOT_LOGGED_IN: 'NOT_LOGGED_IN',
} as const;

/** One tab as the server sends it. */
export type TabBarItem = {
  id: string;
  name: string;
  /** The address of an SVG picture, or its markup. */
  icon: string;
  deeplink?: string | null;
  type?: string | null;
  enabled?: boolean;
  displayFor?: string;
  showAvailableBonusCount?: boolean;
};

const isText = (value: unknown) => typeof value === 'string';
const isTextOrNothing = (value: unknown) => isText(value) || value === undefined || value === null;

/** Other fields are only compared, so they may hold anything. */
const isTabBarItem = (entry: unknown): entry is TabBarItem => {
  const { id, name, icon, deeplink, type } = (entry ?? {}) as Record<string, unknown>;
  return [id, name, icon].every(isText) && [deeplink, type].every(isTextOrNothing);
};

/** Drops unusable items and duplicate ids; throws when no item is usable. */
export function readTabBarItems(entries: unknown): TabBarItem[] {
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

function getInternalTabRoute(link: string | null | undefined, type: string | null | undefined) {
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

/** The tab that an item opens. A page whose link opens none is known by its name. */
export const getTabBarItemRoute = ({ deeplink, name, type }: TabBarItem): TabBarRoutes | undefined =>
  getInternalTabRoute(deeplink, type) ?? getInternalTabRoute(name, type);

/** The second part of an item's link. For casino links it names the list of games that has its own tab. */
export const getTabBarItemSlug = ({ deeplink }: TabBarItem): string | undefined =>
  getLinkPieces(deeplink ?? '').filter(Boolean)[1];
