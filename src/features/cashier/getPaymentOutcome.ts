import { getSiteHosts } from '@/shared/lib/getSiteHosts';

export type PaymentPurpose = 'deposit' | 'withdrawal';
export type PaymentOutcome = 'success' | 'failure' | 'profile' | 'return';

const withoutWww = (host: string): string => host.replace(/^www\./i, '');

/** Host and path of a page's own address; what its query carries, an address among it, decides nothing. */
function readAddress(url: string): { path: string; isOnSite: boolean } | undefined {
  try {
    const { host, pathname } = new URL(url);
    const isOnSite = getSiteHosts().some((siteHost) => withoutWww(siteHost) === withoutWww(host));
    return { path: pathname, isOnSite };
  } catch {
    return undefined;
  }
}

/**
 * How a payment has ended, by the address that its page has reached: providers send the player back to the brand's
 * site. Nothing while the page is on another host.
 */
export function getPaymentOutcome(url: string, purpose: PaymentPurpose): PaymentOutcome | undefined {
  const address = readAddress(url);
  if (!address?.isOnSite) return undefined;
  if (address.path.includes(`/${purpose}_success`)) return 'success';
  if (address.path.includes(`/${purpose}_fail`)) return 'failure';
  return address.path.includes('/profile') ? 'profile' : 'return';
}

/**
 * The same for a payment page with a screen of its own. Some providers end on a page of theirs that is named like the
 * site's, so any host counts there; only the site has a profile to show.
 */
export function getGateOutcome(
  url: string,
  purpose: PaymentPurpose,
): Exclude<PaymentOutcome, 'return'> | undefined {
  const { path = '', isOnSite } = readAddress(url) ?? {};
  if (isOnSite && path.includes('/profile')) return 'profile';
  if (path.includes(`/${purpose}_success`)) return 'success';
  return path.includes(`/${purpose}_fail`) ? 'failure' : undefined;
}
