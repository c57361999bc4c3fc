import { useSyncExternalStore } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

/** Whether the application is in the foreground. */
export const useAppActive = (): boolean =>
  useSyncExternalStore(lifecycle.subscribe, () => lifecycle.current() === 'active');
