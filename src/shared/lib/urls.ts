import { getDeeplinkScheme } from '@/shared/config';

/** The rules by which embedded pages and links of server content decide where an address belongs. */

export const isHttpUrl = (url: string): boolean => /^https?:/i.test(url);

/** Documents that carry their content in the address itself or in the page that made them. */
export const isInlineDocumentUrl = (url: string): boolean => /^(about|data|blob):/i.test(url);

export const isIntentUrl = (url: string): boolean => /^intent:/i.test(url);

/** What a web view loads itself; every other address goes to the system. */
export const isWebViewSupportedUrl = (url: string): boolean => isHttpUrl(url) || isInlineDocumentUrl(url);

/** The site's deposit page: game and exchange pages lead there, the application opens its own deposit instead. */
export const isDepositUrl = (url: string): boolean => /^[^?#]*\/(\??deposit|deposit\/)$/.test(url);

/** The site's games page: a game that is over leads there. Games are also told it in the query of their own address. */
export const isGamesUrl = (url: string): boolean => /^[^?#]*\/games\/?$/.test(url);

/** Scheme, host and port of a web address. Read by hand: `URL` is incomplete in some engines of phones. */
export const getWebOrigin = (url: string): string | undefined =>
  /^https?:\/\/[^/?#\\\s]+/i.exec(url)?.[0].toLowerCase();

/** The scheme of an address as written, without its colon; nothing when the text has none. */
export const getUrlScheme = (url: string): string | undefined => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1];

/** Host and written port, for showing an address in short; a text that is no absolute address stays as it is. */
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
 * Turns a link of server content into one that the application or the system opens: site paths become links
 * of the brand's scheme, a markdown link gives its target, everything else stays as written.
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
