import { AppConfig } from '@/shared/config';
import { getWebOrigin } from '@/shared/lib/urls';

/** A scheme, another host, or characters that browsers skip on the way to one. */
const LEADS_AWAY = /^[a-z][a-z\d+.-]*:|^[/\\]{2}|[\t\r\n]/i;

/** Links and pages name places of the sportsbook. Whatever could lead out of it is none. */
export const readSportPath = (url: unknown): string | undefined =>
  typeof url === 'string' && url && !LEADS_AWAY.test(url) ? url : undefined;

/** The place as the sportsbook's page calls it: it does not know the application's "/sport" in front. */
export const toRoutePath = (url: unknown): string =>
  readSportPath(url)?.replace(/^\/sport(?=\/|$)/, '') || '/sport';

/**
 * Whether a message comes from the sportsbook's own page. Some phones know no address of a page that we have written
 * ourselves; a frame that is cut off from its page has the origin "null".
 */
export function isFromSportsbook(sender: string, address = AppConfig.ARDENTIX_IFRAME_HOST): boolean {
  if (/^about:/.test(sender)) return true;
  const origin = getWebOrigin(sender);
  return !!origin && [address, AppConfig.ARDENTIX_IFRAME_HOST].some((own) => getWebOrigin(own) === origin);
}
