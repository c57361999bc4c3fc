import { CommonGraphQLErrorKey, getErrorExtension, getGraphQLErrors, PamGraphQLErrorKey } from '@/shared/api';
import { lookUp } from '@/shared/lib/lookUp';
import { errorReporting } from '@/shared/platform/errorReporting';
import type { ForcedLogoutReason, RefreshFailure, RefreshTrigger } from './sessionMachine';

/** Server answers after which this pair will never be refreshed. */
const terminalReasons: Readonly<Record<string, ForcedLogoutReason>> = {
  [CommonGraphQLErrorKey.ACCESS_TOKEN_EXPIRED]: 'refresh_expired',
  [CommonGraphQLErrorKey.ACCESS_TOKEN_WITH_WRONG_SECRET]: 'invalid_signature',
  [CommonGraphQLErrorKey.ACCESS_TOKEN_NOT_VALID]: 'malformed_token',
  [CommonGraphQLErrorKey.ACCESS_TOKEN_NOT_FOUND]: 'missing_authorization',
  [CommonGraphQLErrorKey.SESSION_REVOKED]: 'session_revoked',
  [PamGraphQLErrorKey.INVALID_TOKEN]: 'token_mismatch',
  [PamGraphQLErrorKey.DEVICE_NOT_FOUND]: 'device_not_found',
  [PamGraphQLErrorKey.INVALID_PARAMETERS]: 'invalid_parameters',
  [PamGraphQLErrorKey.USER_BLOCKED]: 'user_restricted',
  [PamGraphQLErrorKey.USER_RESTRICTED_DUE_TO_RGP]: 'user_restricted',
  [PamGraphQLErrorKey.USER_SELF_EXCLUDED]: 'user_restricted',
};

/** These end a session in normal use: they are reported as information, not as errors. */
const expectedReasons: readonly ForcedLogoutReason[] = [
  'refresh_expired',
  'user_restricted',
  'session_revoked',
];

/** An error that says by its name what went wrong; reports are grouped by it. */
export function namedError(name: string, message: string, cause?: unknown): Error {
  return Object.assign(new Error(message), { name, cause });
}

/** The key of the first error that has one. */
export function getRefreshErrorKey(failure: unknown): string | undefined {
  for (const error of getGraphQLErrors(failure)) {
    const key = getErrorExtension(error, 'key');
    if (typeof key === 'string' && key) return key;
  }
  return undefined;
}

export function classifyRefreshFailure(failure: unknown): RefreshFailure {
  const reason = lookUp(terminalReasons, getRefreshErrorKey(failure));
  if (reason) return { kind: 'terminal', reason };

  const errors = getGraphQLErrors(failure);
  if (errors.some((error) => getErrorExtension(error, 'code') === 'VALIDATION_ERROR')) {
    return { kind: 'terminal', reason: 'unknown' };
  }
  const waits = errors.map((error) => getErrorExtension(error, 'retryAfter'));
  const seconds = waits.find((wait) => typeof wait === 'number');
  return { kind: 'transient', retryAfterMs: seconds === undefined ? undefined : seconds * 1_000 };
}

export function reportForcedLogout(
  reason: ForcedLogoutReason,
  trigger: RefreshTrigger | 'session_revoked',
  cause?: unknown,
): void {
  const isExpected = expectedReasons.includes(reason);
  errorReporting.captureException(namedError('ForcedLogoutError', `Forced logout: ${reason}`, cause), {
    level: isExpected ? 'info' : 'error',
    fingerprint: ['forced-logout', reason],
    tags: { reason, trigger, expected: String(isExpected), errorKey: getRefreshErrorKey(cause) ?? 'none' },
  });
}

/** A refresh was postponed. Reported only when it keeps happening. */
export function reportDeferral(trigger: RefreshTrigger, cause: unknown, isLasting: boolean): void {
  const errorName = cause instanceof Error ? cause.name : 'unknown';
  errorReporting.addBreadcrumb({
    category: 'auth.refresh',
    level: 'warning',
    message: 'Token refresh deferred',
    data: { trigger, error: errorName },
  });
  if (!isLasting) return;
  errorReporting.captureException(
    namedError('TokenRefreshDeferredError', 'Token refresh keeps failing', cause),
    {
      level: 'warning',
      fingerprint: ['token-refresh-deferred', errorName],
      tags: { trigger, errorName },
    },
  );
}
