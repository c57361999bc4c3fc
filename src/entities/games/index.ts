export { clearLegacyGameCaches, clearLegacyProviderCaches } from './legacyCaches';
