export { QabsByIdDocument } from './api/qabs.content';
export { QabList, QabListSkeleton } from './ui/QabList';
export { useQabsByIdSuspense } from './useQabsByIdSuspense';
export {
  QABS_CACHE_EXPIRATION_TIME,
  QABS_CACHE_KEY,
  QABS_CACHE_TIME_KEY,
  type Qab,
  useQabs,
  useQabsStore,
} from './useQabsStore';
