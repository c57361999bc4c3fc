import { getDeeplinkScheme, getSiteOrigins } from '@/shared/config';

/** How a link begins that opens the application: with the brand's own scheme, or as an address of its sites. */
export const getOwnLinkPrefixes = (): string[] => [`${getDeeplinkScheme()}://`, ...getSiteOrigins()];

/** A site's address ends where its path begins: "https://site.com.evil.com" belongs to somebody else. */
export const isOwnLink = (link: string): boolean =>
  getOwnLinkPrefixes().some(
    (prefix) =>
      link.startsWith(prefix) && (prefix.endsWith('/') || /^(?:$|[/?#])/.test(link.slice(prefix.length))),
  );
