import { createKeyedServerStore, type Fetch, fetchFresh } from '@/shared/api';
import { lookUp } from '@/shared/lib/lookUp';
import { GetGamesByCategoryDocument } from '../api/categories.federated';
import { uniqueGames } from '../gameList';
import type { GameV2 } from '../gameV2';

/** The server's answer about a category, with a page of its games. */
type CategoryGamesPage = {
  games: GameV2[];
  /** Null when the server could not count them. */
  total: number | null;
  page: number;
  hasNextPage: boolean;
  title: string;
  iconUrl?: string;
  /** The other games of the casino follow those of the category. */
  showRestGames: boolean;
};

/** `limit` is the size of its pages. */
export type CategoryGames = CategoryGamesPage & { limit: number };

const REFRESHED_AT_ONCE = 4;

export const noCategoryGames: CategoryGames = {
  games: [],
  total: null,
  page: 1,
  hasNextPage: false,
  title: '',
  showRestGames: false,
  limit: 10,
};

async function fetchGamesByCategoryPage(fetch: Fetch, slug: string, limit: number, page: number) {
  const answer = (await fetch(GetGamesByCategoryDocument, { slug, limit, page }))?.gamesByCategoryv2;
  if (!answer) return undefined;
  const { items, category, total, hasNextPage } = answer;
  return {
    games: uniqueGames(items),
    total: total ?? null,
    page: answer.page ?? page,
    hasNextPage: hasNextPage ?? false,
    title: category?.title || category?.name || '',
    iconUrl: category?.icon?.url ?? undefined,
    showRestGames: category?.showRestGames ?? false,
  } satisfies CategoryGamesPage;
}

/**
 * The games of every category that was shown, by slug. The first page survives a restart and is shown at once while a
 * fresh one loads.
 */
export const useGamesByCategoryStore = createKeyedServerStore({
  name: 'GamesByCategory',
  field: 'categories',
  keysOf: (slug) => ({
    data: `gamesByCategory.v4.${slug}.settings`,
    time: `gamesByCategory.v4.${slug}.timestamp`,
  }),
  empty: noCategoryGames,
  async request(fetch, slug, limit: number) {
    const data = await fetchGamesByCategoryPage(fetch, slug, limit, 1);
    return data && { data, limit };
  },
  read: ({ data, limit }) => ({ ...data, games: uniqueGames(data.games), limit }),
  write: ({ limit, ...data }) => ({ data, limit }),
  isServed: (held, limit) => held.limit >= limit,
  // A player who has scrolled through more pages keeps his place.
  keepShown(first, { games, page, hasNextPage, limit }) {
    if (page === 1) return first;
    return { ...first, games: uniqueGames([...first.games, ...games]), page, hasNextPage, limit };
  },
});

const read = (slug: string) => lookUp(useGamesByCategoryStore.getState().categories, slug);

const nextPages = new Map<string, Promise<void>>();

/** Loads the next page of a category; concurrent calls share one request. */
export function loadNextPageOfCategory(slug: string): Promise<void> {
  const running = nextPages.get(slug) ?? loadNextPage(slug).finally(() => nextPages.delete(slug));
  nextPages.set(slug, running);
  return running;
}

async function loadNextPage(slug: string): Promise<void> {
  // A first page that is still loading will replace the list, so wait for it.
  if (read(slug)?.loading) await useGamesByCategoryStore.getState().refetch(slug, read(slug)?.limit ?? 0);
  const before = read(slug);
  if (!before?.hasNextPage) return;
  const next = await fetchGamesByCategoryPage(fetchFresh, slug, before.limit, before.page + 1);
  const held = read(slug);
  if (!next || !held) return;
  // A new first page has come meanwhile, so this one may not follow its games.
  if (held.timestamp !== before.timestamp) return loadNextPage(slug);
  const { total, page, hasNextPage } = next;
  const games = uniqueGames([...held.games, ...next.games]);
  useGamesByCategoryStore.setState(({ categories }) => ({
    categories: { ...categories, [slug]: { ...held, games, total, page, hasNextPage } },
  }));
}

/** Reloads the first page of every category that was shown so far, a few at a time. Never fails. */
export async function refetchLoadedCategories(): Promise<void> {
  const { categories, refetch } = useGamesByCategoryStore.getState();
  const loaded = Object.entries(categories).filter(([, { initialized }]) => initialized);
  for (let start = 0; start < loaded.length; start += REFRESHED_AT_ONCE) {
    const batch = loaded.slice(start, start + REFRESHED_AT_ONCE);
    await Promise.all(batch.map(([slug, { limit }]) => refetch(slug, limit)));
  }
}
