import { useAuth } from '@/entities/session';
import { getAuthScreenState, rootNavigationRef } from '@/navigation/routes';
import { isOwnLink } from '@/shared/lib/ownLinks';
import { withTimeout } from '@/shared/lib/withTimeout';
import { errorReporting } from '@/shared/platform/errorReporting';
import { links } from '@/shared/platform/links';
import { type PushData, push } from '@/shared/platform/push';
import { asksForSignIn, readLinkPath } from './linkGuard';
import { getLinkPath } from './siteLinks';

/** No screen shows before the launch link is known, and a silent push service must not keep the player waiting. */
const PATIENCE_MS = 1_000;

const buildDeepLinkFromNotificationData = ({ deeplink }: PushData): string | undefined =>
  typeof deeplink === 'string' && deeplink ? deeplink : undefined;

/** Links and pressed notifications that reach the running application. */
function subscribeToLinks(follow: (link: string) => void): () => void {
  const endLinks = links.subscribe(follow);
  const endNotifications = push.onOpened((data) => {
    const link = buildDeepLinkFromNotificationData(data);
    if (link) follow(link);
  });
  return () => {
    endLinks();
    endNotifications();
  };
}

/** The last link that arrived while there were no screens to open: during the splash, an update or maintenance. */
let early: string | undefined;
let openInNavigation: (link: string) => void = () => {};

const keep = (link: string) => {
  if (isOwnLink(link)) early = link;
};

/** For the navigation. Where it is replaced by another page, `keepLinks` subscribes in its place. */
export function followLinks(follow: (link: string) => void): () => void {
  openInNavigation = follow;
  return subscribeToLinks((link) => (rootNavigationRef.isReady() ? follow(link) : keep(link)));
}

export const keepLinks = (): (() => void) => subscribeToLinks(keep);

async function readLaunchLink(): Promise<string | undefined> {
  const link = await links.initialUrl();
  if (link) return link;
  const data = await push.getInitialData();
  return data ? buildDeepLinkFromNotificationData(data) : undefined;
}

let launchLink: Promise<string | undefined> | undefined;

/** The link that started the application, until it has been checked. Some systems return it only once. */
export function getLaunchLink(): Promise<string | undefined> {
  launchLink ??= withTimeout(readLaunchLink(), PATIENCE_MS).catch((failure: unknown) => {
    errorReporting.captureException(failure);
    return undefined;
  });
  return launchLink;
}

/** Call it when it is known whether a player is signed in, and the first screens are mounted. */
export async function finishLaunchLinks(): Promise<void> {
  const link = await getLaunchLink();
  // After a maintenance page the navigation mounts again and must not open this link a second time.
  launchLink = Promise.resolve(undefined);
  guardLaunchLink(link);

  const later = early;
  early = undefined;
  // Some systems report the link of the start as a new one as well.
  if (later && later !== link) openInNavigation(later);
}

/**
 * The launch link was followed before it was known whether a player is signed in. For a signed-out one, the sign-in
 * over the first tab replaces a screen that needs a player.
 */
function guardLaunchLink(link: string | undefined): void {
  if (!link || !isOwnLink(link) || useAuth.getState().isAuth || !rootNavigationRef.isReady()) return;
  const received = readLinkPath(getLinkPath(link));
  if (received !== undefined && asksForSignIn(received)) rootNavigationRef.resetRoot(getAuthScreenState());
}
