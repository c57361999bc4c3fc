import { CMS_HOME_ROUTE, persistCmsPage, preloadCmsPage } from '@/features/cms';
import { holdQueriesUntil } from '@/shared/api';
import { withTimeout } from '@/shared/lib/withTimeout';
import { lifecycle } from '@/shared/platform/lifecycle';

/** After this time the network is slow, and other queries start as well. */
const CONTENT_LIMIT_MS = 1_000;
/** The same for a start that shows no screen, such as one that ends in an error. */
const SCREEN_LIMIT_MS = 3_000;
const PAINTED_WITHIN_MS = 500;
const STORED_WITHIN_MS = 10_000;

let tellScreen = (_isHome: boolean) => {};

/**
 * Requests the first screen's content before React renders anything. The stored session is not restored this early:
 * what that can lead to, a sign-in or a notice, needs the screens. A push can start the application in the
 * background, where no content is needed.
 */
export function prepareFirstScreen(): void {
  if (lifecycle.current() === 'background') return;
  const screen = new Promise<boolean>((resolve) => {
    tellScreen = resolve;
  });
  const drawn = screen.then(async (isHome) => {
    if (!isHome) {
      // The next start may be one without a link.
      void page.then(() => lifecycle.whenIdle(() => persistCmsPage(CMS_HOME_ROUTE), STORED_WITHIN_MS));
      return;
    }
    await content;
    await new Promise<void>((resolve) => void lifecycle.whenIdle(resolve, PAINTED_WITHIN_MS));
  });
  holdQueriesUntil(withTimeout(drawn, SCREEN_LIMIT_MS));
  const page = preloadCmsPage(CMS_HOME_ROUTE);
  const content = withTimeout(page, CONTENT_LIMIT_MS);
}

/**
 * Call it when the navigation is mounted. If a link has opened another screen, its queries don't wait for the home.
 */
export const noteFirstScreen = (isHome: boolean): void => tellScreen(isHome);
