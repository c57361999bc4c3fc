import { GraphQLError } from 'graphql';

type Detail = { message?: string; code?: string; details?: Record<string, unknown>; retryAfter?: number };

/** A failure as the server reports it: the key decides in the application, the message is for people. */
export function failure(key: string, { message, code = 'BUSINESS_ERROR', ...rest }: Detail = {}) {
  const reason = key.slice(key.lastIndexOf('.') + 1).replaceAll('_', ' ');
  const text = message ?? reason.charAt(0).toUpperCase() + reason.slice(1);
  return new GraphQLError(text, { extensions: { key, code, ...rest } });
}

export const serverFailure = (retryAfter?: number) =>
  new GraphQLError('Internal server error', { extensions: { code: 'INTERNAL_SERVER_ERROR', retryAfter } });
