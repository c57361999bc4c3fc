export { LobbyNavigationCategoriesDocument } from './api/categories.federated';
export { CategoriesByIdDocument } from './api/gameCategories.content';
export { clearLegacyGameCaches, clearLegacyProviderCaches } from './legacyCaches';
