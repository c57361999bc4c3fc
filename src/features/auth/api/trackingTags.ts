import { storage } from '@/shared/platform/storage';

/** What the attribution service told of this installation, as it is stored; nothing when it told nothing. */
export function getTrackingTags(): { mobileUtmTags: string } | undefined {
  const mobileUtmTags = storage.getString('UTM_Tags');
  return mobileUtmTags ? { mobileUtmTags } : undefined;
}
