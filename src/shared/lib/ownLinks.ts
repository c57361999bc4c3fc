import { getDeeplinkScheme, getSiteOrigins } from '@/shared/config';

/** The prefixes of links that open the application: the brand's scheme and its sites' addresses. */
export const getOwnLinkPrefixes = (): string[] => [`${getDeeplinkScheme()}://`, ...getSiteOrigins()];

/** The site's address must end where the path begins: "https://site.com.evil.com" is another site. */
export const isOwnLink = (link: string): boolean =>
  getOwnLinkPrefixes().some(
    (prefix) =>
      link.startsWith(prefix) && (prefix.endsWith('/') || /^(?:$|[/?#])/.test(link.slice(prefix.length))),
  );
