import { storage } from '@/shared/platform/storage';

const KEY = 'UTM_Tags';

/** Stores what the attribution service knows of this installation. */
export const storeTrackingTags = (data: unknown): void => void storage.set(KEY, JSON.stringify(data));

/** The stored attribution data for a registration; undefined when there is none. */
export function getTrackingTags(): { mobileUtmTags: string } | undefined {
  const mobileUtmTags = storage.getString(KEY);
  return mobileUtmTags ? { mobileUtmTags } : undefined;
}
