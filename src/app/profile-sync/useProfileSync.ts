import { useEffect, useRef } from 'react';
import { useDeviceId } from '@/entities/device';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { useAppActive } from '@/shared/lib/useAppActive';
import { useOnAppReturn } from '@/shared/lib/useOnAppReturn';
import { errorReporting } from '@/shared/platform/errorReporting';
import { sendFirebaseAppInstanceId, syncAppsFlyerProfile } from './connect';
import { recoverProfile } from './recoverProfile';

/**
 * Loads a signed-in player's profile when it is missing, and links this installation to the player at the outside
 * services. Runs in the foreground only, and starts over when the player or the device changes.
 */
export function useProfileSync(): void {
  const isActive = useAppActive();
  const isAuth = useAuth((state) => state.isAuth);
  const hasProfile = useProfile((state) => state.profile !== null);
  const playerId = useProfile((state) => state.profile?.id);
  const deviceId = useDeviceId((state) => state.deviceId);
  const connectedPair = useRef('');

  // The start itself loads the profile of a stored session.
  const isStarted = useAuth((state) => state.ready);
  const isProfileMissing = isStarted && isActive && isAuth && !hasProfile;
  useEffect(() => {
    if (!isProfileMissing) return undefined;
    const work = new AbortController();
    void recoverProfile(work.signal);
    return () => work.abort();
  }, [isProfileMissing]);

  // Meanwhile he may have paid, played or been verified somewhere else.
  useOnAppReturn(() => {
    const { profile, loadProfileInBackground } = useProfile.getState();
    if (profile) void loadProfileInBackground();
  });

  useEffect(() => {
    if (!isAuth) connectedPair.current = '';
    if (!isAuth || !isActive || !deviceId || playerId === undefined) return undefined;
    const work = new AbortController();
    const { signal } = work;
    const pair = `${deviceId}:${playerId}`;
    if (pair !== connectedPair.current) {
      void syncAppsFlyerProfile({ deviceId, signal, userId: playerId }).then((isConnected) => {
        if (isConnected && !signal.aborted) connectedPair.current = pair;
      });
    }
    sendFirebaseAppInstanceId(deviceId, playerId, signal).catch((failure) =>
      errorReporting.captureException(failure),
    );
    return () => work.abort();
  }, [isActive, isAuth, deviceId, playerId]);
}
