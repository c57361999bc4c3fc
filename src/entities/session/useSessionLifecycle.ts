import { useEffect } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';
import { endSession, startSession } from './serverSession';
import { useAuth } from './useAuth';

/**
 * Takes up the stored session, and keeps a session on the server while the player has the application in front of him.
 * For the one component that holds everything that needs to know whether a player is signed in.
 */
export function useSessionLifecycle(): void {
  const player = useAuth(({ isAuth, epoch }) => (isAuth ? epoch : undefined));

  useEffect(() => {
    void useAuth.getState().initialLoad();
  }, []);

  useEffect(() => {
    if (player !== undefined) void startSession();
  }, [player]);

  useEffect(() => {
    let wasActive = lifecycle.current() === 'active';
    return lifecycle.subscribe((state) => {
      const isActive = state === 'active';
      if (isActive !== wasActive) void (isActive ? startSession() : endSession());
      wasActive = isActive;
    });
  }, []);
}
