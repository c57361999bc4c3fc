import { ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { catchError, tap, throwError } from 'rxjs';
import { AppConfig } from '@/shared/config';
import { readServerDate } from '@/shared/session';
import { isHttpAnswer } from '../failures';
import { isAborted } from '../requestContext';

function abortError(): Error {
  const error = new Error('The request was aborted');
  error.name = 'AbortError';
  return error;
}

/** Every platform words "no answer" in its own way: here it becomes the one failure that the rest knows. */
const reachLink = new ApolloLink((operation, forward) => {
  if (isAborted(operation)) return throwError(abortError);
  return forward(operation).pipe(
    tap(() => readServerDate(operation.getContext().response)),
    catchError((failure) =>
      throwError(() => {
        if (isHttpAnswer(failure)) return failure;
        return isAborted(operation)
          ? abortError()
          : new TypeError('Network request failed', { cause: failure });
      }),
    ),
  );
});

// Looking for unused variables walks the whole document at every request, and no document has any.
const endpoint = (uri: string) =>
  new BaseHttpLink({ uri, credentials: 'include', includeUnusedVariables: true });

export const apolloLink = reachLink.split(
  (operation) => operation.getContext().client === 'federated',
  endpoint(AppConfig.FEDERATED_APOLLO_URL),
  endpoint(AppConfig.APOLLO_URL),
);
