import { getDeeplinkScheme } from '@/shared/config';
import { isOwnLink } from '@/shared/lib/ownLinks';
import { isRefusedLink, refuse } from './isRefusedLink';
import type { Links } from './types';

/** Following the brand's own links would leave the page, so they go to the application directly. */
const listeners = new Set<(url: string) => void>();

// A browser does not report which other schemes can be opened.
const OPENED_BY_BROWSERS = /^(https?|mailto|tel|sms):/i;

const canOpen = async (url: string) => isOwnLink(url) || OPENED_BY_BROWSERS.test(url);

// Read before any navigation: in a browser the page's path is the launch link.
const { pathname, search } = location;
const launchUrl = pathname === '/' && !search ? null : `${getDeeplinkScheme()}:/${pathname}${search}`;

export const links: Links = {
  canOpen,
  async open(url) {
    if (isRefusedLink(url)) return refuse();
    if (!(await canOpen(url))) throw new Error('Nothing opens this link');
    if (isOwnLink(url)) for (const listener of listeners) listener(url);
    else window.open(url, '_blank', 'noopener');
  },
  initialUrl: async () => launchUrl,
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
