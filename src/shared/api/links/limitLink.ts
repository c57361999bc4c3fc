import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { noAnswer } from '../failures';

/**
 * For all attempts together, including a token refresh before them. A phone's network stack never times out: a
 * connection that died silently would keep its screen loading.
 */
const ANSWER_LIMIT_MS = 30_000;

export const limitLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      first: ANSWER_LIMIT_MS,
      with: () => throwError(noAnswer),
    }),
  ),
);
