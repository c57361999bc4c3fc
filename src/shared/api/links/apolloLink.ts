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

/** Each platform has its own error for a missing answer: here it becomes the one that the rest of the code knows. */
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

// Apollo would search the whole document for unused variables at every request, and no document has any.
const endpoint = (uri: string) =>
  new BaseHttpLink({ uri, credentials: 'include', includeUnusedVariables: true });

export const apolloLink = reachLink.split(
  (operation) => operation.getContext().client === 'federated',
  endpoint(AppConfig.FEDERATED_APOLLO_URL),
  endpoint(AppConfig.APOLLO_URL),
);
