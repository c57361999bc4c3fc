import { GraphQLError, type GraphQLErrorOptions } from 'graphql';

type AppError = Error & { code?: string; key?: string; details?: Record<string, unknown> };

/** An application error in the form in which the server sends it. @public */
export function appErrorToGraphqlError(
  error: AppError,
  { path, nodes, source, positions }: GraphQLErrorOptions = {},
): GraphQLError {
  const { message, code, key, details } = error;
  return new GraphQLError(message, {
    path,
    nodes,
    source,
    positions,
    originalError: error,
    extensions: { code, key, details },
  });
}
