export { LobbyNavigationCategoriesDocument } from './api/categories.federated';
export { CategoriesByIdDocument } from './api/gameCategories.content';
export { FavoriteSwitcher } from './favorites/FavoriteSwitcher';
export { useFavorites, useToggleFavorite } from './favorites/useFavorites';
export type { GameV2 } from './gameV2';
export { clearLegacyGameCaches, clearLegacyProviderCaches } from './legacyCaches';
export { CategoryTitleRow } from './ui/CategoryTitleRow';
export { ProviderSelector } from './ui/ProviderSelector';
export { useGames } from './useGames';
