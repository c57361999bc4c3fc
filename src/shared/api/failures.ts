/**
 * A request ends in a reply or in one of three failures: GraphQL errors (the reply carried a non-empty `errors`
 * list), an HTTP status error (`statusCode`) or a transport failure (a type error, no reply at all).
 * Failures are told apart by their form, not by the client library's classes.
 */
import { PamGraphQLErrorKey } from './errorKeys';

type Fields = Record<string, unknown>;

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The errors of a failure that is GraphQL errors; an empty list for every other failure. */
export function getGraphQLErrors(failure: unknown): readonly unknown[] {
  return isRecord(failure) && failure.name === 'CombinedGraphQLErrors' && Array.isArray(failure.errors)
    ? failure.errors
    : [];
}

/** One member of a GraphQL error's `extensions`, the part that machines read. */
export function getErrorExtension(
  error: unknown,
  member: 'key' | 'code' | 'details' | 'retryAfter',
): unknown {
  return isRecord(error) && isRecord(error.extensions) ? error.extensions[member] : undefined;
}

/**
 * The server has failed, or a proxy before it: those send neither code nor key, only "upstream request timeout". Every
 * other error is the server's decision.
 */
export function isServerFault(error: unknown): boolean {
  const code = getErrorExtension(error, 'code');
  return code === 'INTERNAL_SERVER_ERROR' || !(code || getErrorExtension(error, 'key'));
}

/** The server could not fill this part of an answer whose parts are read one by one. */
export const isMissing = (failure: unknown, part: string): boolean =>
  getGraphQLErrors(failure).some(
    (error) => isRecord(error) && Array.isArray(error.path) && error.path.includes(part),
  );

/** There was an answer, but it was refused or is no GraphQL. */
export function isHttpAnswer(failure: unknown): failure is { statusCode: number } {
  return isRecord(failure) && typeof failure.statusCode === 'number';
}

const NO_ANSWER = 'No answer in time';

export const noAnswer = (): TypeError => new TypeError('Network request failed', { cause: NO_ANSWER });

/** The request has timed out. */
export const wasAwaitedInVain = (failure: unknown): boolean =>
  failure instanceof TypeError && failure.cause === NO_ANSWER;

/** The status of an HTTP status error; undefined for other failures, including a success that could not be parsed. */
export function getHttpErrorStatus(failure: unknown): number | undefined {
  if (!isHttpAnswer(failure)) return undefined;
  const isSuccess = failure.statusCode >= 200 && failure.statusCode < 300;
  return isSuccess ? undefined : failure.statusCode;
}

export function isRetryableHttpStatus(status: number): boolean {
  return status === 429 || status >= 500;
}

/** The key by which features choose a text: that of the first error; later errors are ignored. */
export function getGraphQLErrorKey(failure: unknown): string | undefined {
  const key = getErrorExtension(getGraphQLErrors(failure)[0], 'key');
  return typeof key === 'string' ? key : undefined;
}

/** Whether any of the errors has one of the keys, wherever it stands among them. */
export const hasAnyErrorKey =
  (...keys: unknown[]) =>
  (failure: unknown): boolean =>
    getGraphQLErrors(failure).some((error) => keys.includes(getErrorExtension(error, 'key')));

/** Whether background work should try again later. Stricter than the request chain's own retries. */
export function isRetryableApolloError(failure: unknown): boolean {
  const errors = getGraphQLErrors(failure);
  if (errors.length > 0) return errors.every(isServerFault);
  const status = getHttpErrorStatus(failure);
  if (status !== undefined) return isRetryableHttpStatus(status);
  return failure instanceof Error && failure.name === 'TypeError';
}

/** A value that is not yet known counts as online. */
export function isOffline(state: {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}): boolean {
  return state.isConnected === false || state.isInternetReachable === false;
}

/** The details of a self-exclusion: `permanent` or `excludedUntil`, an ISO 8601 text. */
export function parseSelfExclusionDetailsFromError(failure: unknown): Fields | null {
  const exclusion = getGraphQLErrors(failure).find(
    (error) => getErrorExtension(error, 'key') === PamGraphQLErrorKey.USER_SELF_EXCLUDED,
  );
  const details = getErrorExtension(exclusion, 'details');
  return isRecord(details) ? details : null;
}
