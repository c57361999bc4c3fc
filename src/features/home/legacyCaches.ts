import { storage } from '@/shared/platform/storage';

const RETIRED = ['homeV2.federated', 'homeV2.federated.v2', 'homeV2.federated.v3'];

/** Removes what earlier versions of the application kept of the home. */
export function clearLegacyHomeCaches(): void {
  for (const key of RETIRED) {
    storage.remove(key);
    storage.remove(`${key}.timestamp`);
  }
}
