import { getDeeplinkScheme } from '@/shared/config';

/** Rules for the addresses of embedded pages and links. */

export const isHttpUrl = (url: string): boolean => /^https?:/i.test(url);

/** Documents whose content is in the address itself or in the page that created them. */
export const isInlineDocumentUrl = (url: string): boolean => /^(about|data|blob):/i.test(url);

export const isIntentUrl = (url: string): boolean => /^intent:/i.test(url);

/** Addresses that a web view loads itself; all others are opened by the system. */
export const isWebViewSupportedUrl = (url: string): boolean => isHttpUrl(url) || isInlineDocumentUrl(url);

/** The site's deposit page. Games and the exchange link there; the application opens its own deposit instead. */
export const isDepositUrl = (url: string): boolean => /^[^?#]*\/(\??deposit|deposit\/)$/.test(url);

/**
 * The site's games page, where a game goes when it is closed. Only the path counts: games also have this address in
 * their own query.
 */
export const isGamesUrl = (url: string): boolean => /^[^?#]*\/games\/?$/.test(url);

/** Scheme, host and port of a web address. Parsed by hand, because `URL` is incomplete in some phones' engines. */
export const getWebOrigin = (url: string): string | undefined =>
  /^https?:\/\/[^/?#\\\s]+/i.exec(url)?.[0].toLowerCase();

/** The scheme of an address as written, without its colon; undefined when there is none. */
export const getUrlScheme = (url: string): string | undefined => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1];

/** Host and port for display; a text that is no absolute address stays as it is. */
export function getUrlHost(url: string): string {
  try {
    return new URL(url).host || url;
  } catch {
    return url;
  }
}

/** An address is an SVG picture when its path says so; a query may follow. */
export const isSvgAddress = (url: string): boolean => /\.svg(\?|$)/i.test(url);

const HELP_CENTER = /^\/help-center(?:\/([^?#]*))?([?#].*)?$/s;

/**
 * Turns a link of the CMS into one that the application or the system opens: site paths get the brand's scheme, a
 * markdown link returns its target, everything else stays as written.
 */
export function normalizeAppLink(link: string): string {
  const text = link.trim();
  const target = /^\[[^\]]*\]\((.+)\)$/s.exec(text)?.[1]?.trim() ?? text;
  if (!target.startsWith('/')) return target;

  const help = HELP_CENTER.exec(target);
  if (!help) return `${getDeeplinkScheme()}://${target.replace(/^\/+/, '')}`;

  const [, path = '', suffix = ''] = help;
  const section = path.replace(/\/+$/, '');
  return `${getDeeplinkScheme()}://menu/helpCenter${section && `/${section}`}${suffix}`;
}
