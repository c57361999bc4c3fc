import { ApolloClient, ApolloLink } from '@apollo/client';
import { SessionExpiredError } from './authErrors';
import { cache } from './cache';
import { apolloLink } from './links/apolloLink';
import { errorLink } from './links/errorLink';
import { federatedDirectiveLink } from './links/federatedDirectiveLink';
import { authLink, clientOriginLink, userAgentLink } from './links/headerLinks';
import { retryLink } from './links/retryLink';
import { sentryLink } from './links/sentryLink';

/** The one client: every request takes this road, from the caller to the network and back. */
export const apolloClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    sentryLink,
    errorLink,
    federatedDirectiveLink,
    userAgentLink,
    clientOriginLink,
    authLink,
    retryLink,
    apolloLink,
  ]),
});

if (__DEV__) {
  // An import would put the texts into every package.
  const messages: typeof import('@apollo/client/dev') = require('@apollo/client/dev');
  messages.loadDevMessages();
  messages.loadErrorMessages();
}

/**
 * Forgets what the server has answered, for the end of a session. Queries that run fail with `SessionExpiredError`,
 * which nobody reports; what screens were still waiting for is asked again for whoever plays now.
 */
export async function clearClientCache(): Promise<void> {
  const awaited = [...apolloClient.getObservableQueries()].filter(
    (query) => query.getCurrentResult().loading,
  );
  // The reply that ended the session still reaches its caller.
  await Promise.resolve();
  // biome-ignore lint/complexity/useLiteralKeys: the client's own `clearStore` leaves screens deaf to later answers
  const manager = apolloClient['queryManager'];
  // biome-ignore lint/complexity/useLiteralKeys: clearing alone fails them with what looks like a fault of ours
  manager['cancelPendingFetches'](new SessionExpiredError());
  await manager.clearStore({ discardWatches: false });
  for (const query of awaited) query.refetch().catch(() => {});
}
