import { type PropsWithChildren, useEffect } from 'react';
import { useAuth, useSessionLifecycle } from '@/entities/session';
import { finishLaunchLinks } from '@/features/app-links';
import { useTabBarStore } from '@/features/tab-bar';
import { Splash } from './Splash';
import { useFinishedStart } from './startGuard';

/** Holds everything that needs to know whether a player is signed in, behind a splash until that is known. */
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
