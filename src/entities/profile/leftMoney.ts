import { storage } from '@/shared/platform/storage';
import { createAppStore, keepStoredMoney } from '@/shared/session';
import { type Profile, useProfile } from './useProfile';

/**
 * What players had on its way when their sessions ended: a function by the id of each that stores it again. It lasts
 * as long as this run of the application. Whoever signs in again finds his own, as after a restart, and does not pay
 * twice.
 */
const useLeft = createAppStore<Readonly<Record<Profile['id'], () => void>>>(() => ({}));

/** Stored, because a session can end at the next start, before the profile has loaded. */
const OWNER_KEY = 'moneyOwner';

export function keepMoney(): void {
  const owner = storage.getString(OWNER_KEY);
  if (owner) useLeft.setState({ [owner]: keepStoredMoney() });
}

/** Calls back when it is known who the player is. His stored money is there by then. */
export const onPlayerKnown = (tell: (id: Profile['id']) => void): (() => void) =>
  useProfile.subscribe(({ profile }, before) => {
    if (profile && !before.profile) tell(profile.id);
  });

onPlayerKnown((id) => {
  const { [id]: giveBack, ...others } = useLeft.getState();
  giveBack?.();
  storage.set(OWNER_KEY, String(id));
  useLeft.setState(others, true);
});
