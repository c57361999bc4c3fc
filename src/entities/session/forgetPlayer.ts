import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { renewQueries } from '@/shared/api';
import { errorReporting } from '@/shared/platform/errorReporting';
import { webData } from '@/shared/platform/webData';
import { forgetStoredPlayer, tellFollowers } from '@/shared/session';

const report = (failure: unknown) => errorReporting.captureException(failure);

/**
 * Removes everything that belongs to the player who has gone. Screens and state in memory go synchronously, before
 * the first `await`. Never fails.
 */
export async function forgetPlayer(): Promise<void> {
  if (rootNavigationRef.isReady()) {
    rootNavigationRef.reset({ index: 0, routes: [{ name: MainStackRoutes.TabBar }] });
  }
  const told = tellFollowers('onEnded');
  forgetStoredPlayer();
  renewQueries({ forgetAnswers: true });
  await Promise.all([told, webData.clear().catch(report)]);
}
