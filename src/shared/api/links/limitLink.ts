import { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { noAnswer } from '../failures';

/**
 * For all attempts together, and the token's refresh before them. The phone's network stack waits for ever; a connection
 * that died silently would keep its screen loading.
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
