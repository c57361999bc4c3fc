import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { KycUserStatus } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { poll } from '@/shared/lib/poll';
import { useAppActive } from '@/shared/lib/useAppActive';
import { type Profile, requestProfile, useProfile } from './useProfile';

const BALANCE_INTERVAL_MS = 5_000;
const VERIFICATION_INTERVAL_MS = 4_000;
/** If the server has not registered a sent form by then, it never arrived. */
const VERIFICATION_PATIENCE_MS = 120_000;

/** Fetches the profile at once, then at every interval. Returns the function that stops it. */
const pollProfile = (intervalMs: number, onAnswer?: (profile: Profile) => void) =>
  poll(
    async (isWanted) => {
      // The next poll retries; the request chain has reported the failure.
      const profile = await requestProfile();
      if (profile && isWanted()) onAnswer?.(profile);
    },
    intervalMs,
    { atOnce: true },
  );

/** Keeps the balance fresh while the application is in the foreground; coming back fetches at once. */
export function useBalancePolling(enabled: boolean, pollInterval = BALANCE_INTERVAL_MS): void {
  const isActive = useAppActive();
  const isPolling = enabled && isActive;
  useEffect(() => (isPolling ? pollProfile(pollInterval) : undefined), [isPolling, pollInterval]);
}

/** The same for a part of a screen that is not always there. */
export function BalancePoller({ enabled }: { enabled: boolean }): null {
  useBalancePolling(enabled);
  return null;
}

/** The player has sent his documents, and they are being reviewed. */
export const useIsKycProcessing = (): boolean =>
  useProfile(
    ({ kycUpdatePending, profile }) => kycUpdatePending || profile?.kycStatus === KycUserStatus.PROCESSING,
  );

/** Polls the profile while the server reviews a verification. Mounted once, for the life of the application. */
export function useProfilePolling(): void {
  const isPolling = useIsKycProcessing();
  useEffect(() => {
    if (!isPolling) return undefined;
    const statusBefore = useProfile.getState().profile?.kycStatus;
    const stopWaiting = () => useProfile.setState({ kycUpdatePending: false });
    const patience = setTimeout(stopWaiting, VERIFICATION_PATIENCE_MS);
    const stopPolling = pollProfile(VERIFICATION_INTERVAL_MS, (profile) => {
      // Until then the server has not registered the form that the player sent.
      if (profile.kycStatus !== statusBefore) stopWaiting();
    });
    return () => {
      clearTimeout(patience);
      stopPolling();
    };
  }, [isPolling]);
}

/** Reloads the profile each time the calling screen gains focus. */
export function useProfileFocusRefresh(): void {
  useFocusEffect(
    // The effect runs again for each new function.
    useCallback(() => {
      if (!useAuth.getState().isAuth) return;
      const { profile, loadProfile, loadProfileInBackground } = useProfile.getState();
      void (profile ? loadProfileInBackground() : loadProfile());
    }, []),
  );
}
