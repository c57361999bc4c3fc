import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { session } from '@/shared/session';
import { resolveClientOrigin } from '../clientOrigin';
import { addHeader } from '../requestContext';
import { getUserAgentString } from '../userAgent';

export const userAgentLink = new ApolloLink((operation, forward) =>
  from(getUserAgentString()).pipe(
    mergeMap((userAgent) => {
      addHeader(operation, 'User-Agent', userAgent);
      return forward(operation);
    }),
  ),
);

const clientOrigin = resolveClientOrigin();

export const clientOriginLink = new ApolloLink((operation, forward) => {
  if (clientOrigin) addHeader(operation, 'Origin', clientOrigin);
  return forward(operation);
});

/** Without a token the caller's own "Authorization" header stays: the token refresh sends the old token that way. */
export const authLink = new ApolloLink((operation, forward) => {
  const { sessionEpoch = session().epoch() } = operation.getContext();
  return from(session().getRequestAccessToken(operation.operationName ?? '', sessionEpoch)).pipe(
    mergeMap((authToken) => {
      if (authToken) {
        addHeader(operation, 'Authorization', `Bearer ${authToken}`);
        operation.setContext({ authToken });
      }
      return forward(operation);
    }),
  );
});
