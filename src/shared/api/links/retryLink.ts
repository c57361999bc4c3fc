import { ApolloLink } from '@apollo/client';
import { catchError, concatAll, map, mergeMap, type Observable, of, throwError, timer } from 'rxjs';
import { getHttpErrorStatus, isRetryableHttpStatus, isServerFault } from '../failures';
import { isAborted } from '../requestContext';
import { isEnough } from './partialLink';

const MAX_ATTEMPTS = 3;
const FIRST_DELAY_MS = 300;
const LONGEST_DELAY_MS = 3_000;

/** Random, so that the phones of a whole country do not return to a struggling server at the same moment. */
function retryDelay(attempt: number): number {
  return Math.min(LONGEST_DELAY_MS, FIRST_DELAY_MS * 2 ** (attempt - 1) * (1 + Math.random()));
}

function mayRepeat(operation: ApolloLink.Operation): boolean {
  return operation.operationType === 'query' && !isAborted(operation);
}

function isRetryableReply(operation: ApolloLink.Operation, reply: ApolloLink.Result): boolean {
  if (isEnough(operation, reply)) return false;
  return !!reply.errors?.some(isServerFault);
}

function isRetryableFailure(failure: unknown): boolean {
  const status = getHttpErrorStatus(failure);
  return status === undefined || isRetryableHttpStatus(status);
}

/**
 * Retries failed queries. A mutation may have reached the server and is never repeated. Apollo's own retry link
 * ignores replies that contain errors.
 */
export const retryLink = new ApolloLink((operation, forward) => {
  type Replies = Observable<ApolloLink.Result>;

  const send = (attempt: number): Replies => {
    const again = timer(retryDelay(attempt)).pipe(mergeMap(() => send(attempt + 1)));
    const isWorthwhile = (isRetryable: boolean) =>
      isRetryable && attempt < MAX_ATTEMPTS && mayRepeat(operation);

    // Maps each outcome to what follows it, a retry or itself. `catchError` must not see failures of the retry.
    return forward(operation).pipe(
      map((reply) => (isWorthwhile(isRetryableReply(operation, reply)) ? again : of(reply))),
      catchError((failure) =>
        of(isWorthwhile(isRetryableFailure(failure)) ? again : throwError(() => failure)),
      ),
      concatAll(),
    );
  };
  return send(1);
});
