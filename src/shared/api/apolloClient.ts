import { ApolloClient, ApolloLink } from '@apollo/client';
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
