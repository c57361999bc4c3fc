import { type PropsWithChildren, useEffect } from 'react';
import { useAuth, useSessionLifecycle } from '@/entities/session';
import { guardLaunchLink } from '@/features/app-links';
import { Splash } from './Splash';

/** Holds everything that needs to know whether a player is signed in, behind a splash until that is known. */
export function AuthWrapper({ children }: PropsWithChildren) {
  useSessionLifecycle();
  const isReady = useAuth((state) => state.ready);
  useEffect(() => {
    if (isReady) void guardLaunchLink();
  }, [isReady]);
  return isReady ? children : <Splash />;
}
