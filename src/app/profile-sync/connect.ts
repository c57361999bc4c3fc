import { apolloClient, isRetryableApolloError } from '@/shared/api';
import { retryWithBackoff } from '@/shared/lib/retryWithBackoff';
import { withTimeout } from '@/shared/lib/withTimeout';
import { firebaseAnalytics } from '@/shared/platform/analytics';
import { attribution } from '@/shared/platform/attribution';
import { device } from '@/shared/platform/device';
import { storage } from '@/shared/platform/storage';
import { ConnectAppsflyerDocument, ConnectFirebaseDocument } from '../api/attribution.federated';
import { reportOnce } from './reportOnce';

/**
 * Tells the server the installation's ids at the outside services. Each connect asks the service for its id, then
 * sends it; both steps are retried while that can help. Failures never reach the player.
 */

/** The service may never answer. */
const UID_TIMEOUT_MS = 10_000;

class ConnectError extends Error {
  constructor(
    message: string,
    readonly retryable: boolean,
    cause?: unknown,
  ) {
    super(message, { cause });
  }
}

type ConnectAnswer = { success?: boolean | null; message?: string | null } | null | undefined;

/** `run` reports failures, so the request chain must not. */
const requestContext = (signal: AbortSignal) => ({ fetchOptions: { signal }, suppressSentry: true });

function requireSuccess(answer: ConnectAnswer, fallback: string): void {
  if (answer?.success !== true) throw new ConnectError(answer?.message || fallback, false);
}

/** True when both steps succeeded. Never fails. */
async function run<T>(
  signal: AbortSignal,
  getId: () => Promise<T>,
  send: (id: T) => Promise<void>,
): Promise<boolean> {
  const { onFailedAttempt, onGivenUp } = reportOnce(signal);
  const shouldRetry = (failure: unknown) =>
    failure instanceof ConnectError ? failure.retryable : isRetryableApolloError(failure);
  const options = { signal, shouldRetry, onFailedAttempt };
  try {
    const id = await retryWithBackoff(getId, options);
    await retryWithBackoff(() => send(id), options);
    return !signal.aborted;
  } catch (failure) {
    if (!signal.aborted) console.error(failure);
    onGivenUp(failure);
    return false;
  }
}

export function syncAppsFlyerProfile({
  deviceId,
  signal,
  userId,
}: {
  deviceId: string;
  signal: AbortSignal;
  userId: number;
}): Promise<boolean> {
  attribution.setCustomerUserId(String(userId));
  return run(signal, requestAppsFlyerUid, async (appsflyerId) => {
    const { data } = await apolloClient.mutate({
      mutation: ConnectAppsflyerDocument,
      variables: {
        input: { deviceId, appsflyerId, os: 'ANDROID', appId: `${device.applicationId}-Android` },
      },
      context: requestContext(signal),
    });
    requireSuccess(data?.connectAppsflyer, 'AppsFlyer profile connection failed');
  });
}

async function requestAppsFlyerUid(): Promise<string> {
  const request = attribution.getInstallationId().catch((cause: unknown) => {
    throw new ConnectError('AppsFlyer UID request failed', true, cause);
  });
  const uid = await withTimeout(request, UID_TIMEOUT_MS);
  if (uid === undefined) throw new ConnectError('AppsFlyer UID request timed out', true);
  if (!uid) throw new ConnectError('AppsFlyer UID is empty', true);
  return uid;
}

/** Once for each device and player in the life of the installation. */
export async function sendFirebaseAppInstanceId(
  deviceId: string,
  playerId: number,
  signal: AbortSignal,
): Promise<boolean> {
  if (!firebaseAnalytics.isAvailable()) return false;
  const sentKey = `firebaseAppInstanceIdSent:${deviceId}:${playerId}` as const;
  if (storage.getBoolean(sentKey)) return true;
  const isConnected = await run(signal, requestAppInstanceId, async (appInstanceId) => {
    const { data } = await apolloClient.mutate({
      mutation: ConnectFirebaseDocument,
      variables: { input: { appInstanceId, deviceId, os: 'ANDROID' } },
      context: requestContext(signal),
    });
    requireSuccess(data?.connectFirebase, 'Firebase profile connection failed');
  });
  if (isConnected) storage.set(sentKey, true);
  return isConnected;
}

async function requestAppInstanceId(): Promise<string> {
  const id = await firebaseAnalytics.getAppInstanceId().catch((cause: unknown) => {
    throw new ConnectError('Firebase App Instance ID request failed', true, cause);
  });
  if (!id) throw new ConnectError('Firebase App Instance ID is empty', true);
  return id;
}
