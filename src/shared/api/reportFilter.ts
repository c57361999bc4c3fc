import type { Report, ReportFilter, ReportHint } from '@/shared/platform/errorReporting/types';
import { network } from '@/shared/platform/network';
import { isHandledAuthGraphQLError, isSessionExpiredError } from './authErrors';
import { isOffline } from './failures';

/** Drops errors that the session code handles itself. */
export function filterHandledAuthError<R extends Report>(
  report: R,
  { originalException }: ReportHint,
): R | null {
  const isHandled = isSessionExpiredError(originalException) || isHandledAuthGraphQLError(originalException);
  return isHandled ? null : report;
}

function isFailedRequest(failure: unknown): boolean {
  return (
    failure instanceof Error && failure.name === 'TypeError' && failure.message === 'Network request failed'
  );
}

/** Drops requests that failed because the device had no network; the request chain has already filtered its own. */
export async function filterOfflineNetworkError<R extends Report>(
  report: R,
  { originalException }: ReportHint,
): Promise<R | null> {
  const networkState = report.extra?.networkState;
  if (networkState === 'online' || networkState === 'unknown' || !isFailedRequest(originalException)) {
    return report;
  }
  const state = await network.read().catch(() => null);
  return state && isOffline(state) ? null : report;
}

/** A query is aborted when the player leaves its screen, or when a newer one takes its place. */
const isAborted = ({ originalException }: ReportHint): boolean =>
  originalException instanceof Error && originalException.name === 'AbortError';

/** Keeps expected failures out of the error reports; a report that passes is sent as it is. */
export const beforeSend: ReportFilter = (report, hint) =>
  isAborted(hint) ? null : filterHandledAuthError(report, hint) && filterOfflineNetworkError(report, hint);
