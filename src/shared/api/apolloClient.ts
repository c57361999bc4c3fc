import { ApolloClient, ApolloLink, type ObservableQuery } from '@apollo/client';
import { onAskAgain } from '@/shared/lib/askAgain';
import { cache } from './cache';
import { endFirstAnswers } from './firstAnswers';
import { apolloLink } from './links/apolloLink';
import { directiveLink } from './links/directiveLink';
import { errorLink } from './links/errorLink';
import { firstScreenLink } from './links/firstScreenLink';
import { authLink, clientOriginLink, userAgentLink } from './links/headerLinks';
import { limitLink } from './links/limitLink';
import { nullLink } from './links/nullLink';
import { partialLink } from './links/partialLink';
import { retryLink } from './links/retryLink';
import { sentryLink } from './links/sentryLink';
import { endQueries, sessionLink } from './links/sessionLink';
import { recoveryLink } from './recovery';

/** The only client: every request goes through these links, from the caller to the network and back. */
export const apolloClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    sessionLink,
    firstScreenLink,
    directiveLink,
    recoveryLink,
    partialLink,
    sentryLink,
    limitLink,
    errorLink,
    userAgentLink,
    clientOriginLink,
    authLink,
    retryLink,
    nullLink,
    apolloLink,
  ]),
});

if (__DEV__) {
  // An import would put these texts into every package.
  const messages: typeof import('@apollo/client/dev') = require('@apollo/client/dev');
  messages.loadDevMessages();
  messages.loadErrorMessages();
}

/**
 * Sends a failed query again without a word: a screen that shows its failure, or does without the answer, must not
 * turn into a placeholder for each try.
 */
function refetchQuietly(query: ObservableQuery): void {
  const { options } = query;
  const { notifyOnNetworkStatusChange } = options;
  options.notifyOnNetworkStatusChange = false;
  query.refetch().catch(() => {});
  // The loading state is told, or not, within the call.
  options.notifyOnNetworkStatusChange = notifyOnNetworkStatusChange;
}

onAskAgain(() => {
  for (const query of apolloClient.getObservableQueries()) {
    const { error, loading } = query.getCurrentResult();
    if (error && !loading) refetchQuietly(query);
  }
});

/**
 * For each change of session. Running queries fail with `SessionExpiredError`, which is never reported; queries on
 * screen that were loading or had failed are sent again for the present player. `forgetAnswers` also clears the
 * cache.
 */
export function renewQueries({ forgetAnswers }: { forgetAnswers: boolean }): void {
  endFirstAnswers();
  const onScreen = [...apolloClient.getObservableQueries()].map((query) => ({
    query,
    ...query.getCurrentResult(),
  }));
  const missing = onScreen.filter(({ loading, error }) => loading || error);
  // A query that is being set up must notice neither its cancellation nor the empty cache: both would make it fail or
  // load again.
  for (const { query, data } of onScreen) if (forgetAnswers || !data) query.reset();
  endQueries();
  if (forgetAnswers) void cache.reset({ discardWatches: false });
  for (const { query } of missing) query.refetch().catch(() => {});
}
