export { clearLegacyHomeCaches } from './legacyCaches';
