export { QabsByIdDocument } from './api/qabs.content';

export const QABS_CACHE_EXPIRATION_TIME = 8 * 60 * 60 * 1_000;
