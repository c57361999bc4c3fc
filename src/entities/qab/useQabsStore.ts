import { createServerStore, useServerData } from '@/shared/api';
import type { DocumentType } from '@/shared/api/content';
import { readList } from '@/shared/lib/keepGood';
import { type QabFragmentDoc, QabsPlacementDocument } from './api/qabs.content';

export const QABS_CACHE_KEY = 'qabs.settings';
export const QABS_CACHE_TIME_KEY = 'qabs.timestamp';
export const QABS_CACHE_EXPIRATION_TIME = 8 * 60 * 60 * 1_000;

export type Qab = DocumentType<typeof QabFragmentDoc>;

/** The home's quick-action buttons: picture tiles that lead somewhere. */
const store = createServerStore({
  name: 'Qabs',
  keys: { data: QABS_CACHE_KEY, time: QABS_CACHE_TIME_KEY },
  lifetime: QABS_CACHE_EXPIRATION_TIME,
  empty: { mainQabs: [] as Qab[] },
  request: async (fetch) => (await fetch(QabsPlacementDocument))?.qabsPlacement?.qabsPlacement,
  read: ({ mainQabs }) => ({ mainQabs: readList(mainQabs) }),
});
export const useQabsStore = store;

/** The buttons for a screen, loaded when it needs them. */
export const useQabs = () => useServerData(store);
