import { errorReporting } from '@/shared/platform/errorReporting';

/**
 * The session cannot import every slice that keeps player data, so these subscribe here. Do it in the slice's index,
 * so that it happens when the slice loads.
 */
type SessionFollower = {
  /** A stored session was restored at start. */
  onRestored?: () => Promise<unknown>;
  /** A player has signed in. */
  onSignedIn?: () => void;
  /** The session has ended, for any reason: remove the player's data synchronously. */
  onEnded?: () => void;
};

const followers = new Set<SessionFollower>();

export function followSession(follower: SessionFollower): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/**
 * Calls every follower, in the order in which they subscribed; a failure is reported and does not stop the others.
 */
export async function tellFollowers(event: keyof SessionFollower): Promise<void> {
  await Promise.all(
    [...followers].map(async (follower) => {
      try {
        await follower[event]?.();
      } catch (failure) {
        errorReporting.captureException(failure);
      }
    }),
  );
}
