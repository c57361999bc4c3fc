import { errorReporting } from '@/shared/platform/errorReporting';
import { network } from '@/shared/platform/network';
import { getHttpErrorStatus, isOffline } from './failures';

type Extra = Record<string, unknown>;

/** A request without an answer is reported only when the device had a network. Never fails. */
export async function reportNetworkError(
  failure: unknown,
  operationName: string,
  operationType: string,
  endpoint: string,
  extra: Extra,
): Promise<void> {
  const { name: errorName, message } = failure instanceof Error ? failure : new Error(String(failure));

  const captureNetworkError = (networkState: 'online' | 'unknown') => {
    const status = getHttpErrorStatus(failure);
    errorReporting.captureException(failure, {
      fingerprint: ['graphql', 'network', endpoint, status ? `http-${status}` : errorName || 'Error'],
      tags: { operationName, operationType, errorType: 'network_error', endpoint },
      extra: { ...extra, networkState },
    });
  };

  const state = await network.read().catch(() => null);
  if (state && isOffline(state)) {
    errorReporting.addBreadcrumb({
      category: 'graphql.network',
      level: 'warning',
      message,
      data: { operationName, operationType, endpoint, errorName, offline: true },
    });
    return;
  }
  captureNetworkError(state?.isConnected && state.isInternetReachable ? 'online' : 'unknown');
}
