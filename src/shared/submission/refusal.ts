import { getErrorExtension, getGraphQLErrors, isHandledAuthGraphQLError } from '@/shared/api';
import { isRecaptchaError } from '@/shared/api/verification/recaptcha';

/** The server answered without an error and yet refused, with or without a word for the player. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

/** The device has no network: nothing has been sent. */
export class OfflineError extends TypeError {
  constructor() {
    // The request chain's own words, by which error reports leave it out.
    super('Network request failed');
  }
}

type Answer =
  | { success?: boolean | null; message?: string | null; error?: { message?: string | null } | null }
  | null
  | undefined;

/** Only a plain false is a refusal: not every operation tells of its success. */
export function assertAccepted(answer: Answer): void {
  if (answer?.success === false) refuse(answer);
}

function refuse(answer: Answer): never {
  throw new RefusedError(answer?.message || answer?.error?.message || '');
}

/** For operations that always tell of their success: an answer without it is a refusal too. */
export function assertSucceeded(answer: Answer): void {
  if (answer?.success !== true) refuse(answer);
}

/** Codes of errors that are the server's own fault, or the client's. */
const isFault = (error: unknown): boolean =>
  /^(INTERNAL_SERVER_ERROR|GRAPHQL_\w+)$/.test(String(getErrorExtension(error, 'code')));

/**
 * Whether the server said no to what the player entered. Whatever else failed, a lost connection, a fault of the
 * server or the bot check, may work at the next press.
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
