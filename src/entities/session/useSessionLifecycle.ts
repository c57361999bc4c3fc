import { useEffect } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';
import { endSession, startSession } from './serverSession';
import { useAuth } from './useAuth';

/**
 * Restores the stored session, and keeps a session open on the server while the application is in the foreground. Use
 * it once, in the component that wraps everything that depends on the session.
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
