import { resolveClientOrigin } from '@/shared/api';

/** A verification page has ended when it sends the player back to the casino's own site, on any path. */
export function isKycCompletionRedirectUrl(url: string): boolean {
  const site = resolveClientOrigin();
  return (
    !!site && url.startsWith('http') && URL.canParse(url) && new URL(url).origin === new URL(site).origin
  );
}
