export { HomeScreen } from './HomeScreen';
export { clearLegacyHomeCaches } from './legacyCaches';
