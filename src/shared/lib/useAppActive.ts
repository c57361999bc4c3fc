import { useSyncExternalStore } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

/** Whether the application is in front of the player. */
export const useAppActive = (): boolean =>
  useSyncExternalStore(lifecycle.subscribe, () => lifecycle.current() === 'active');
