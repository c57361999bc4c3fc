import { AppConfig } from '@/shared/config';
import { getWebOrigin } from '@/shared/lib/urls';

/** A scheme, another host, or characters that browsers skip when they look for one. */
const LEADS_AWAY = /^[a-z][a-z\d+.-]*:|^[/\\]{2}|[\t\r\n]/i;

/** The path in the sportsbook that a link or page names; undefined for anything that could lead out of it. */
export const readSportPath = (url: unknown): string | undefined =>
  typeof url === 'string' && url && !LEADS_AWAY.test(url) ? url : undefined;

/** The path as the sportsbook's page knows it, without the application's "/sport" in front. */
export const toRoutePath = (url: unknown): string =>
  readSportPath(url)?.replace(/^\/sport(?=\/|$)/, '') || '/sport';

/**
 * Whether a message comes from the sportsbook's own page. Some phones report no address for inline pages; a sandboxed
 * frame has the origin "null".
 */
export function isFromSportsbook(sender: string, address = AppConfig.ARDENTIX_IFRAME_HOST): boolean {
  if (/^about:/.test(sender)) return true;
  const origin = getWebOrigin(sender);
  return !!origin && [address, AppConfig.ARDENTIX_IFRAME_HOST].some((own) => getWebOrigin(own) === origin);
}
