import { useRef } from 'react';
import { isWebViewSupportedUrl } from '@/shared/lib/urls';
import { usePageLinks } from '@/shared/ui';
import { isKycCompletionRedirectUrl } from './completionAddress';

/**
 * Filters the addresses that a verification page wants to load. The first one on the casino's own site completes the
 * verification, and only once.
 */
export function useKycWebViewRequestHandler(onComplete: () => void) {
  const openOutside = usePageLinks();
  const isCompleted = useRef(false);
  return (url: string, isTopFrame = true): boolean => {
    if (isTopFrame && !isCompleted.current && isKycCompletionRedirectUrl(url)) {
      isCompleted.current = true;
      onComplete();
      return false;
    }
    if (isWebViewSupportedUrl(url)) return true;
    openOutside(url);
    return false;
  };
}
