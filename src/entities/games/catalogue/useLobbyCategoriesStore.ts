import { createServerStore, useServerData } from '@/shared/api';
import { readList } from '@/shared/lib/keepGood';
import { LobbyNavigationCategoriesDocument } from '../api/categories.federated';
import type { PlacedCategory } from './useMainCategoriesStore';

/** The categories of the lobby, in their order. Available offline. */
const store = createServerStore({
  name: 'LobbyCategories',
  keys: { data: 'lobbyCategories.v1.settings', time: 'lobbyCategories.v1.timestamp' },
  lifetime: 60 * 60 * 1_000,
  empty: { lobbyCategories: [] as PlacedCategory[] },
  request: async (fetch) =>
    (await fetch(LobbyNavigationCategoriesDocument))?.categoryPlacementv2?.categoryPlacement,
  read: ({ lobbyCategories }) => ({ lobbyCategories: readList(lobbyCategories) }),
});

export const useLobbyNavigationCategories = () => useServerData(store);

/** The picture of a category, looked up among those that name it. */
export const getCategoryIconUrlBySlug = (
  slug: string | null | undefined,
  categories: readonly Pick<PlacedCategory, 'slug' | 'icon'>[],
): string | undefined => categories.find((category) => category.slug === slug)?.icon?.url ?? undefined;
