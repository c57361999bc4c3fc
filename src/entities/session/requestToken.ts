/**
 * What the request chain asks for each request. A request belongs to the session (`epoch`) in which it entered the
 * chain and never carries the token of another: when its session has ended, it leaves without one.
 */
import { REFRESH_TOKEN_OPERATION, SessionExpiredError } from '@/shared/api';
import { isAccessTokenExpiring } from './accessTokenClock';
import { isAppInBackground } from './appState';
import { refreshAccessToken, useAuth } from './useAuth';

export async function getRequestAccessToken(
  operationName: string,
  epoch: number,
): Promise<string | undefined> {
  if (operationName === REFRESH_TOKEN_OPERATION) return undefined;
  const token = await getTokenOf(epoch);
  if (!token || isAppInBackground() || !isAccessTokenExpiring(token, useAuth.getState().adoptedAt)) {
    return token;
  }
  const { status } = await refreshAccessToken('proactive');
  if (status === 'terminal') throw new SessionExpiredError();
  // The refreshed token, or the old one if the refresh failed for now: the server may still accept it.
  return getTokenOf(epoch);
}

export async function recoverFromAuthError(authToken: string | undefined, epoch: number): Promise<boolean> {
  const { accessToken, epoch: presentEpoch } = useAuth.getState();
  if (epoch !== presentEpoch) return false;
  // The token was replaced while the request was running.
  if (accessToken && accessToken !== authToken) return true;
  if (isAppInBackground()) return false;
  return (await refreshAccessToken('reactive')).status === 'success';
}

async function getTokenOf(epoch: number): Promise<string | undefined> {
  const token = await useAuth.getState().getCurrentToken();
  return useAuth.getState().epoch === epoch ? token : undefined;
}
