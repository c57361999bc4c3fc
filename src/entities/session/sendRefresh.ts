import { apolloClient } from '@/shared/api';
import { network } from '@/shared/platform/network';
import { monotonicNow } from './accessTokenClock';
import { RefreshTokenDocument } from './api/session.federated';
import { classifyRefreshFailure, namedError } from './refreshFailure';
import type { RefreshAttempt, RefreshFailure, SessionEvent, TokenPair } from './sessionMachine';

/** After this time another attempt is made. */
const ANSWER_TIMEOUT_MS = 10_000;
/** After this time an answer is no longer expected, and what the server says to other attempts counts. */
const LOST_MS = 60_000;

/**
 * Sends one refresh request and reports how it ended. A late answer is always reported: the server may have replaced
 * the tokens already.
 */
export async function sendRefresh(
  attempt: RefreshAttempt,
  isWanted: () => boolean,
  tell: (event: SessionEvent) => void,
): Promise<void> {
  const fail = (failure: RefreshFailure, cause: unknown) =>
    tell({ type: 'refreshFailed', attempt, failure, cause, at: monotonicNow() });

  if (await isDeviceOffline()) {
    return fail({ kind: 'offline' }, namedError('OfflineError', 'Device is offline'));
  }
  if (!isWanted()) return;

  const timeOut = (kind: 'delayed' | 'transient') => () =>
    fail({ kind }, namedError('RefreshTimeoutError', 'Token refresh timed out'));
  const timers = [
    setTimeout(timeOut('delayed'), ANSWER_TIMEOUT_MS),
    setTimeout(timeOut('transient'), LOST_MS),
  ];
  try {
    const pair = await requestTokens(attempt);
    tell({ type: 'refreshAnswered', attempt, pair, at: monotonicNow() });
  } catch (cause) {
    fail(classifyRefreshFailure(cause), cause);
  } finally {
    timers.forEach(clearTimeout);
  }
}

/** Exchanges the tokens for new ones. The chain adds no token to this request: it carries the one that it renews. */
async function requestTokens({ accessToken, deviceId, refreshToken }: RefreshAttempt): Promise<TokenPair> {
  const { data } = await apolloClient.mutate({
    mutation: RefreshTokenDocument,
    variables: { deviceId, refreshToken },
    fetchPolicy: 'no-cache',
    context: { suppressSentry: true, headers: { Authorization: `Bearer ${accessToken}` } },
  });
  const pair = data?.refreshToken;
  if (!pair?.accessToken || !pair.refreshToken) {
    throw namedError('InvalidRefreshResponseError', 'Refresh token response invalid');
  }
  return { accessToken: pair.accessToken, refreshToken: pair.refreshToken };
}

/** No connection at all. Whether the server can be reached is for the request to find out. */
async function isDeviceOffline(): Promise<boolean> {
  try {
    return (await network.read()).isConnected === false;
  } catch {
    return false;
  }
}
