import { CommonGraphQLErrorKey } from './errorKeys';
import { getErrorExtension, getGraphQLErrors } from './failures';

/** The mutation that refreshes the tokens: it carries its own token, and the chain never repeats it. */
export const REFRESH_TOKEN_OPERATION = 'RefreshToken';

/** Keys after which a new access token may help. */
export const refreshableAuthErrorKeys: readonly string[] = [
  CommonGraphQLErrorKey.ACCESS_TOKEN_EXPIRED,
  CommonGraphQLErrorKey.ACCESS_TOKEN_NOT_VALID,
  CommonGraphQLErrorKey.ACCESS_TOKEN_WITH_WRONG_SECRET,
];

const handledAuthErrorKeys: readonly unknown[] = [
  ...refreshableAuthErrorKeys,
  CommonGraphQLErrorKey.SESSION_REVOKED,
];

/** A request fails with this when the session ended while its token was being refreshed. Expected, never reported. */
export class SessionExpiredError extends Error {
  override name = 'SessionExpiredError';

  constructor() {
    super('Session expired');
  }
}

export function isSessionExpiredError(failure: unknown): boolean {
  return failure instanceof Error && failure.name === 'SessionExpiredError';
}

/** True when the session code handles every error of the failure itself. */
export function isHandledAuthGraphQLError(failure: unknown): boolean {
  const errors = getGraphQLErrors(failure);
  return (
    errors.length > 0 &&
    errors.every((error) => handledAuthErrorKeys.includes(getErrorExtension(error, 'key')))
  );
}
