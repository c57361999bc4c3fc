import { storage } from '@/shared/platform/storage';

const KEY = 'UTM_Tags';

/** Keeps what the attribution service tells of this installation. */
export const storeTrackingTags = (data: unknown): void => void storage.set(KEY, JSON.stringify(data));

/** What a registration sends along, as it is stored; nothing when the service told nothing. */
export function getTrackingTags(): { mobileUtmTags: string } | undefined {
  const mobileUtmTags = storage.getString(KEY);
  return mobileUtmTags ? { mobileUtmTags } : undefined;
}
