import { lifecycle } from '@/shared/platform/lifecycle';

/** Covered by the system ("inactive") is not yet the background. */
export const isAppInBackground = () => lifecycle.current() === 'background';

export function waitForAppActive(): Promise<void> {
  if (!isAppInBackground()) return Promise.resolve();
  return new Promise((resolve) => {
    const unsubscribe = lifecycle.subscribe((state) => {
      if (state !== 'active') return;
      unsubscribe();
      resolve();
    });
  });
}
