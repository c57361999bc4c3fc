import { ApolloLink } from '@apollo/client';
import { print } from 'graphql';
import { tap } from 'rxjs';
import { errorReporting } from '@/shared/platform/errorReporting';
import { isSessionExpiredError } from '../authErrors';
import { getErrorExtension } from '../failures';
import { reportNetworkError } from '../reportNetworkError';
import { getEndpoint } from './directiveLink';

/** Reports contain the names of the variables, never their values: those are the player's. */
export function getGraphqlVariableNames(variables: Record<string, unknown> | undefined): string[] {
  return Object.keys(variables ?? {});
}

/** Every other code marks an expected business error. */
export function isReportableGraphQLError(error: unknown): boolean {
  const code = getErrorExtension(error, 'code');
  return !code || code === 'INTERNAL_SERVER_ERROR';
}

function getQueryString(operation: ApolloLink.Operation): string {
  try {
    return print(operation.query);
  } catch {
    return 'Unable to print query';
  }
}

const describe = (operation: ApolloLink.Operation) => ({
  requestTimestamp: new Date().toISOString(),
  graphqlQuery: getQueryString(operation),
  variableNames: getGraphqlVariableNames(operation.variables),
});

/** Measures every request and reports its final failure, after the other links have done what they can. */
export const sentryLink = new ApolloLink((operation, forward) => {
  const { operationName = 'unnamed operation', operationType } = operation;
  const isSilent = operation.getContext().suppressSentry === true;
  const endpoint = getEndpoint(operation);
  const span = errorReporting.startSpan({
    name: operationName,
    op: 'graphql',
    attributes: {
      'graphql.operation_name': operationName,
      'graphql.operation_type': operationType,
      'graphql.endpoint': endpoint,
    },
  });

  const reportReply = ({ errors = [] }: ApolloLink.Result) => {
    if (isSilent) {
      if (errors.length > 0) span.fail('GraphQL errors');
      return;
    }
    errors.forEach((error, errorIndex) => {
      if (!isReportableGraphQLError(error)) return;
      const { message, extensions, path, locations } = error;
      span.fail('GraphQL errors');
      errorReporting.captureException(new Error(`[GraphQL ${operationType}] ${operationName}: ${message}`), {
        fingerprint: ['graphql', operationName, message],
        tags: { operationName, operationType, errorType: 'graphql_error', endpoint },
        extra: {
          ...describe(operation),
          errorIndex,
          totalErrors: errors.length,
          extensions,
          path,
          locations,
        },
      });
    });
  };

  const reportFailure = (failure: unknown) => {
    const { message, name, stack } = failure instanceof Error ? failure : new Error(String(failure));
    span.fail(message);
    if (isSilent || isSessionExpiredError(failure)) return;
    void reportNetworkError(failure, operationName, operationType, endpoint, {
      ...describe(operation),
      errorMessage: message,
      errorName: name,
      errorStack: stack,
    });
  };

  return forward(operation).pipe(
    tap({ next: reportReply, error: reportFailure, finalize: () => span.end() }),
  );
});
