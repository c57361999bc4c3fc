import { createServerStore, useServerData } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { readList } from '@/shared/lib/keepGood';
import {
  type CategoryPlacementItemV2FragmentDoc,
  MainCategoriesPlacementDocument,
} from '../api/categories.federated';

export const MAIN_CATEGORIES_CACHE_KEY = 'mainCategories.v2.settings';
export const MAIN_CATEGORIES_CACHE_TIME_KEY = 'mainCategories.v2.timestamp';
export const MAIN_CATEGORIES_CACHE_EXPIRATION_TIME = 6 * 60 * 60 * 1_000;

export type PlacedCategory = DocumentType<typeof CategoryPlacementItemV2FragmentDoc>;

/** Which categories the home shows, where the favourites stand among them, and what the search recommends. */
const store = createServerStore({
  name: 'MainCategories',
  keys: { data: MAIN_CATEGORIES_CACHE_KEY, time: MAIN_CATEGORIES_CACHE_TIME_KEY },
  lifetime: MAIN_CATEGORIES_CACHE_EXPIRATION_TIME,
  empty: {
    mainCategories: [] as PlacedCategory[],
    mainFavoritesPosition: null as number | null,
    lobbyFavoritesPosition: null as number | null,
    searchNavMenuCategory: null as PlacedCategory | null,
  },
  request: async (fetch) =>
    (await fetch(MainCategoriesPlacementDocument))?.categoryPlacementv2?.categoryPlacement,
  read: ({ mainCategories, mainFavoritesPosition, lobbyFavoritesPosition, searchNavMenuCategory }) => ({
    mainCategories: readList(mainCategories),
    mainFavoritesPosition: mainFavoritesPosition ?? null,
    lobbyFavoritesPosition: lobbyFavoritesPosition ?? null,
    searchNavMenuCategory: searchNavMenuCategory ?? null,
  }),
});
export const useMainCategoriesStore = store;

export const useMainCategories = () => useServerData(store);
