import { useRef } from 'react';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { openExternalUrl } from './openLinks';

/**
 * Opens the links that an embedded page may not load itself, outside. While the player is elsewhere the newest one
 * waits for him: a payment page may ask again and again.
 */
export function usePageLinks(): (url: string) => void {
  const untilSeen = useUntilSeen();
  const newest = useRef<string>(undefined);
  const open = async (url: string) => {
    newest.current = url;
    if (!(await untilSeen()) || newest.current !== url) return;
    newest.current = undefined;
    await openExternalUrl(url);
  };
  return (url) => void open(url);
}
