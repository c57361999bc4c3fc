export { LobbyNavigationCategoriesDocument } from './api/categories.federated';
export { CategoriesByIdDocument } from './api/gameCategories.content';
export { useCategoriesByIdSuspense } from './catalogue/useCategoriesByIdSuspense';
export { useGamesByCategory } from './catalogue/useGamesByCategory';
export { refetchLoadedCategories, useGamesByCategoryStore } from './catalogue/useGamesByCategoryStore';
export { getCategoryIconUrlBySlug, useLobbyNavigationCategories } from './catalogue/useLobbyCategoriesStore';
export {
  MAIN_CATEGORIES_CACHE_EXPIRATION_TIME,
  type PlacedCategory,
  useMainCategories,
  useMainCategoriesStore,
} from './catalogue/useMainCategoriesStore';
export {
  type Provider,
  readProviderRanking,
  useProviders,
  useProvidersStore,
} from './catalogue/useProvidersStore';
export { FavoriteSwitcher } from './favorites/FavoriteSwitcher';
export { useFavoriteSwitch } from './favorites/useFavoriteSwitch';
export { refetchFavorites, useFavorites } from './favorites/useFavorites';
export { FAVORITES, useFavoritesGames } from './favorites/useFavoritesGames';
export { uniqueGames } from './gameList';
export type { GameV2 } from './gameV2';
export { useDemoAllowed } from './launch/demoRule';
export { fetchGame } from './launch/fetchGame';
export { playDemo, playGame } from './launch/playGame';
export { useGameLaunch } from './launch/useGameLaunch';
export { usePlayedGame } from './launch/usePlayedGame';
export { clearLegacyGameCaches, clearLegacyProviderCaches } from './legacyCaches';
export { openGamePage, openProvider } from './openGames';
export { CategoryGamesGrid } from './ui/CategoryGamesGrid';
export { CategoryPreviewBlock } from './ui/CategoryPreviewBlock';
export { CategoryTitleRow } from './ui/CategoryTitleRow';
export { GameItem } from './ui/GameItem';
export { GameItemSkeleton } from './ui/GameItemSkeleton';
export { GamePicture, getGamePicture } from './ui/GamePicture';
export { GamesBlock } from './ui/GamesBlock';
export { GamesBlockHeader } from './ui/GamesBlockHeader';
export { GamesBlockSkeleton } from './ui/GamesBlockSkeleton';
export { GamesGrid } from './ui/GamesGrid';
export { GameTagBadges } from './ui/GameTagBadges';
export { GameTile } from './ui/GameTile';
export { DEFAULT_ITEM_SIZE, getColumns, getItemSize, STRIP_ITEM_SIZE } from './ui/itemSize';
export { ProviderRenderItem } from './ui/ProviderRenderItem';
export { ProviderSelector } from './ui/ProviderSelector';
export { ProvidersList, ProvidersListSkeleton } from './ui/ProvidersList';
export { useGames, usePagedGames } from './useGames';
export { useGamesById } from './useGamesById';
