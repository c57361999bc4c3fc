import { useEffect, useState } from 'react';
import { useBalancePolling, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';

/** A new player's wallet is created a little later than the player. Give up when it takes longer than this. */
export const BALANCE_SYNC_WINDOW_MS = 90_000;

/** Polls the profile for a while when a signed-in player's profile has no balance. Draws nothing. */
export function ProfileBalanceSync(): null {
  const isAuth = useAuth((state) => state.isAuth);
  const idWithoutBalance = useProfile(({ profile }) =>
    profile && !profile.balance ? profile.id : undefined,
  );
  const waitingFor = isAuth ? idWithoutBalance : undefined;
  const [givenUpFor, giveUpFor] = useState<number>();

  useEffect(() => {
    if (waitingFor === undefined) return undefined;
    const timer = setTimeout(() => giveUpFor(waitingFor), BALANCE_SYNC_WINDOW_MS);
    return () => clearTimeout(timer);
  }, [waitingFor]);

  useBalancePolling(waitingFor !== undefined && waitingFor !== givenUpFor);
  return null;
}
