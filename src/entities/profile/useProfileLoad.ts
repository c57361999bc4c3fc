import { useAskAgain } from '@/shared/lib/useAskAgain';
import type { Load } from '@/shared/ui';
import { type Profile, useProfile } from './useProfile';

/** The profile for a screen that can't do without it, with the loading and failed states of a query. */
export function useProfileLoad(): Load<Profile> {
  const { profile, pending, ready, loadProfile } = useProfile();
  const hasFailed = !profile && ready && !pending;
  useAskAgain(hasFailed, loadProfile);
  return {
    data: profile ?? (hasFailed ? null : undefined),
    loading: pending,
    refetch: () => loadProfile({ throwOnError: true }),
  };
}
