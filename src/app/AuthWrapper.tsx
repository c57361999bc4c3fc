import { type PropsWithChildren, useEffect } from 'react';
import { useAuth, useSessionLifecycle } from '@/entities/session';
import { finishLaunchLinks } from '@/features/app-links';
import { useTabBarStore } from '@/features/tab-bar';
import { Splash } from './Splash';
import { useFinishedStart } from './startGuard';

/** Shows the splash until it is known whether a player is signed in. */
export function AuthWrapper({ children }: PropsWithChildren) {
  useSessionLifecycle();
  useEffect(() => {
    void useTabBarStore.getState().loadWithCache();
  }, []);
  const isReady = useAuth((state) => state.ready);
  useFinishedStart(isReady);
  useEffect(() => {
    if (isReady) void finishLaunchLinks();
  }, [isReady]);
  return isReady ? children : <Splash />;
}
