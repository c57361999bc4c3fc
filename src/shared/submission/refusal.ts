import {
  getErrorExtension,
  getGraphQLErrors,
  isHandledAuthGraphQLError,
  isServerFault,
  isSessionExpiredError,
} from '@/shared/api';
import { isRecaptchaError } from '@/shared/api/verification/recaptcha';

/** The server answered without an error but refused, with or without a message for the player. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

/** The device has no network: nothing has been sent. */
export class OfflineError extends TypeError {
  constructor() {
    // The request chain's own message, by which error reports filter it.
    super('Network request failed');
  }
}

type Answer =
  | { success?: boolean | null; message?: string | null; error?: { message?: string | null } | null }
  | null
  | undefined;

/** Only `false` is a refusal: not every operation sends `success`. */
export function assertAccepted(answer: Answer): void {
  if (answer?.success === false) refuse(answer);
}

function refuse(answer: Answer): never {
  throw new RefusedError(answer?.message || answer?.error?.message || '');
}

/** For operations that always send `success`: an answer without it is a refusal too. */
export function assertSucceeded(answer: Answer): void {
  if (answer?.success !== true) refuse(answer);
}

/** A fault of the server, or of our own request, which the server could not read. */
const isFault = (error: unknown): boolean =>
  isServerFault(error) || /^GRAPHQL_\w+$/.test(String(getErrorExtension(error, 'code')));

/**
 * Whether the server refused what the player entered. After all other failures, such as a lost connection, a server
 * fault or the bot check, the next press may work.
 */
export function isRefusal(failure: unknown): boolean {
  if (failure instanceof RefusedError) return true;
  const errors = getGraphQLErrors(failure);
  return (
    errors.length > 0 &&
    !errors.every(isFault) &&
    !isRecaptchaError(failure) &&
    !isHandledAuthGraphQLError(failure)
  );
}

/**
 * Whether nothing has happened for certain: the server refused, did not accept the session, or got no request. After
 * all other failures it may have done what was asked.
 */
export const isUndone = (failure: unknown): boolean =>
  isRefusal(failure) ||
  isHandledAuthGraphQLError(failure) ||
  isSessionExpiredError(failure) ||
  failure instanceof OfflineError;
