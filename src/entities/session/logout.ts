import { CombinedGraphQLErrors } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { sendAppMetricaLogoutEvent } from '@/shared/analytics';
import { t } from '@/shared/i18n';
import { withTimeout } from '@/shared/lib/withTimeout';
import { showToastWarning } from '@/shared/ui';
import { reportForcedLogout } from './refreshFailure';
import { getRequestAccessToken } from './requestToken';
import { endSession, logoutEndSession } from './serverSession';
import { dispatch, useAuth, waitForInFlightRefresh } from './useAuth';

/**
 * Signing out must not hang on a server that never answers. `Logout` is what ends the session there, so the steps
 * before it must leave time for it.
 */
const FAREWELL_PATIENCE_MS = 10_000;
const REFRESH_PATIENCE_MS = 5_000;
const END_SESSION_PATIENCE_MS = 3_000;

/** The player signs out. Never fails. */
export async function performLogout(): Promise<void> {
  const { epoch } = useAuth.getState();
  await withTimeout(sayFarewell(epoch), FAREWELL_PATIENCE_MS);

  const { isAuth, epoch: presentEpoch, logout } = useAuth.getState();
  // The session ended by itself, and another player has signed in since.
  if (isAuth && epoch !== presentEpoch) return;
  await logout();
  sendAppMetricaLogoutEvent();
}

export const usePerformLogout = () => performLogout;

/** Ends the session on the server. It may run longer than we wait, and must not reach the next player's session. */
async function sayFarewell(epoch: number): Promise<void> {
  const endStretch = () => withTimeout(endSession(), END_SESSION_PATIENCE_MS);
  for (const step of [prepareLogout, endStretch, logoutEndSession]) {
    if (useAuth.getState().epoch === epoch) await step();
  }
}

/** Refreshes an expiring token one last time; from then on the tokens don't change. */
export async function prepareLogout(): Promise<void> {
  const { epoch } = useAuth.getState();
  await withTimeout(renewToken(epoch), REFRESH_PATIENCE_MS);
  if (useAuth.getState().epoch === epoch) dispatch({ type: 'logoutBegun' });
}

async function renewToken(epoch: number): Promise<void> {
  await waitForInFlightRefresh();
  await getRequestAccessToken('Logout', epoch).catch(() => {});
}

/**
 * The server has revoked the session in which the failed request was sent. If several requests were refused, the
 * first one signs out and the others find nobody signed in. Never fails.
 */
export async function forceLogoutOnSessionRevoked(
  errors: readonly GraphQLFormattedError[],
  epoch: number,
): Promise<void> {
  // Let the caller have its reply first.
  await Promise.resolve();
  const { isAuth, epoch: presentEpoch, isLogoutPending, logout } = useAuth.getState();
  // The player's own `Logout` revokes the session, and other requests may still be on their way.
  if (!isAuth || epoch !== presentEpoch || isLogoutPending) return;
  reportForcedLogout('session_revoked', 'session_revoked', new CombinedGraphQLErrors({ errors }));
  await logout();
  showToastWarning(t('sessionRevoked:message'));
  sendAppMetricaLogoutEvent();
}
