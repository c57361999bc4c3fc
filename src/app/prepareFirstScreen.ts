import { takeUpSession } from '@/entities/session';
import { CMS_HOME_ROUTE, preloadCmsPage } from '@/features/cms';
import { lifecycle } from '@/shared/platform/lifecycle';

/**
 * What the first screen waits for is under way before React draws anything, so most starts need no splash of our own.
 * A push can start the application in the background, where nobody looks at it.
 */
export function prepareFirstScreen(): void {
  if (lifecycle.current() === 'background') return;
  void takeUpSession();
  void preloadCmsPage(CMS_HOME_ROUTE);
}
