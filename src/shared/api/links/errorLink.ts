import { ApolloLink } from '@apollo/client';
import { from, mergeMap, of } from 'rxjs';
import { errorReporting } from '@/shared/platform/errorReporting';
import { session } from '@/shared/session';
import { REFRESH_TOKEN_OPERATION, refreshableAuthErrorKeys } from '../authErrors';
import { CommonGraphQLErrorKey } from '../errorKeys';
import { getErrorExtension } from '../failures';

/**
 * Handles the error keys that concern the session. After a revoked session the player is signed out, and the caller
 * still gets the reply. When the server rejects the token, it is refreshed and the request is sent once more, through
 * the links after this one, so that a second rejection reaches the caller.
 */
export const errorLink = new ApolloLink((operation, forward) => {
  const sessionEpoch = session().epoch();
  operation.setContext({ sessionEpoch });

  return forward(operation).pipe(
    mergeMap((reply) => {
      const errors = reply.errors;
      if (!errors?.length) return of(reply);
      const keys = errors.map((error) => getErrorExtension(error, 'key'));

      if (keys.includes(CommonGraphQLErrorKey.SESSION_REVOKED)) {
        session()
          .forceLogoutOnSessionRevoked(errors, sessionEpoch)
          .catch((failure) => errorReporting.captureException(failure));
        return of(reply);
      }

      const isRefreshable = refreshableAuthErrorKeys.some((key) => keys.includes(key));
      if (!isRefreshable || operation.operationName === REFRESH_TOKEN_OPERATION) return of(reply);
      return from(session().recoverFromAuthError(operation.getContext().authToken, sessionEpoch)).pipe(
        mergeMap((isRecovered) => (isRecovered ? forward(operation) : of(reply))),
      );
    }),
  );
});
