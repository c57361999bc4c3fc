import { CMS_HOME_ROUTE, preloadCmsPage } from '@/features/cms';
import { lifecycle } from '@/shared/platform/lifecycle';

/**
 * The first screen's content is under way before React draws anything. The stored session is not taken up as early: what
 * that leads to, a sign-in or a notice, needs the screens.
 * A push can start the application in the background, where nobody looks at it.
 */
export function prepareFirstScreen(): void {
  if (lifecycle.current() === 'background') return;
  void preloadCmsPage(CMS_HOME_ROUTE);
}
