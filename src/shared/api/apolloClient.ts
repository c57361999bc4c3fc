import { ApolloClient, ApolloLink } from '@apollo/client';
import { onAskAgain } from '@/shared/lib/askAgain';
import { followSession } from '@/shared/session';
import { SessionExpiredError } from './authErrors';
import { cache } from './cache';
import { apolloLink } from './links/apolloLink';
import { errorLink } from './links/errorLink';
import { federatedDirectiveLink } from './links/federatedDirectiveLink';
import { firstScreenLink } from './links/firstScreenLink';
import { authLink, clientOriginLink, userAgentLink } from './links/headerLinks';
import { retryLink } from './links/retryLink';
import { sentryLink } from './links/sentryLink';
import { recoveryLink } from './recovery';

/** The one client: every request takes this road, from the caller to the network and back. */
export const apolloClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    firstScreenLink,
    recoveryLink,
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

onAskAgain(() => {
  for (const query of apolloClient.getObservableQueries()) {
    const { error, loading } = query.getCurrentResult();
    if (error && !loading) query.refetch().catch(() => {});
  }
});

// Equal queries that run at the same time share one request; those of two players never do.
followSession({
  onSignedIn() {
    // biome-ignore lint/complexity/useLiteralKeys: the client has no way of its own to end the sharing
    const manager = apolloClient['queryManager'];
    // biome-ignore lint/complexity/useLiteralKeys: the same
    const shared = manager['inFlightLinkObservables'];
    // biome-ignore lint/complexity/useLiteralKeys: the same
    manager['inFlightLinkObservables'] = new (shared.constructor as new (weakness: boolean) => typeof shared)(
      false,
    );
  },
});

/**
 * Forgets what the server has answered, for the end of a session. Queries that run fail with `SessionExpiredError`,
 * which nobody reports; what screens were still waiting for, or could not get, is asked again for whoever plays now.
 */
export async function clearClientCache(): Promise<void> {
  const missing = [...apolloClient.getObservableQueries()].filter((query) => {
    const { loading, error } = query.getCurrentResult();
    return loading || error;
  });
  // biome-ignore lint/complexity/useLiteralKeys: the client's own `clearStore` leaves screens deaf to later answers
  const manager = apolloClient['queryManager'];
  // biome-ignore lint/complexity/useLiteralKeys: clearing alone fails them with what looks like a fault of ours
  manager['cancelPendingFetches'](new SessionExpiredError());
  await manager.clearStore({ discardWatches: false });
  for (const query of missing) query.refetch().catch(() => {});
}
