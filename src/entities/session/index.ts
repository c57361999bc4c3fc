import { registerSession } from '@/shared/session';
import { forceLogoutOnSessionRevoked } from './logout';
import { getRequestAccessToken, recoverFromAuthError } from './requestToken';
import { useAuth } from './useAuth';

registerSession({
  epoch: () => useAuth.getState().epoch,
  getRequestAccessToken: (operationName, epoch) => getRequestAccessToken(operationName, epoch),
  recoverFromAuthError: (authToken, epoch) => recoverFromAuthError(authToken, epoch),
  forceLogoutOnSessionRevoked: (errors, epoch) => forceLogoutOnSessionRevoked(errors, epoch),
});

export { forceLogoutOnSessionRevoked, prepareLogout, usePerformLogout } from './logout';
export { reportForcedLogout } from './refreshFailure';
export { cancelRegistrationRedirect, scheduleRegistrationRedirect } from './registrationRedirect';
export { getRequestAccessToken, recoverFromAuthError } from './requestToken';
export { useSession } from './serverSession';
export { useAuth } from './useAuth';
export { useSessionLifecycle } from './useSessionLifecycle';
export { useSessionPage } from './useSessionPage';
