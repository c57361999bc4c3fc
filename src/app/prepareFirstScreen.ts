import { CMS_HOME_ROUTE, persistCmsPage, preloadCmsPage } from '@/features/cms';
import { holdQueriesUntil } from '@/shared/api';
import { withTimeout } from '@/shared/lib/withTimeout';
import { lifecycle } from '@/shared/platform/lifecycle';

/** On a slow network the other queries go on beside those of the home. */
const CONTENT_LIMIT_MS = 1_000;
/** For a start that shows no screen, such as one that stops at an error. */
const SCREEN_LIMIT_MS = 3_000;
const PAINTED_WITHIN_MS = 500;
const STORED_WITHIN_MS = 10_000;

let tellScreen = (_isHome: boolean) => {};

/**
 * The first screen's content is under way before React draws anything. The stored session is not taken up as early: what
 * that leads to, a sign-in or a notice, needs the screens.
 * A push can start the application in the background, where nobody looks at it.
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

/** When the navigation stands. A link may have led to another screen, whose queries need not wait for the home. */
export const noteFirstScreen = (isHome: boolean): void => tellScreen(isHome);
