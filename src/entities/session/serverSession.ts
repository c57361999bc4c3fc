/** The server's own notion of a session: a stretch of play with the application in the foreground. */
import { useDeviceId } from '@/entities/device';
import { apolloClient } from '@/shared/api';
import { errorReporting } from '@/shared/platform/errorReporting';
import { EndSessionDocument, LogoutDocument, StartSessionDocument } from './api/session.federated';
import { useAuth } from './useAuth';

export async function startSession(): Promise<void> {
  const { isAuth, epoch } = useAuth.getState();
  if (!isAuth) return;
  await reported(async () => {
    const { data } = await apolloClient.mutate({ mutation: StartSessionDocument });
    const sessionId = data?.startSession?.sessionId;
    const { epoch: presentEpoch, setSessionId } = useAuth.getState();
    if (sessionId && epoch === presentEpoch) setSessionId(sessionId);
  });
}

export async function endSession(): Promise<void> {
  const { isAuth, sessionId } = useAuth.getState();
  if (!isAuth || !sessionId) return;
  await reported(async () => {
    const input = { sessionId, sessionEnd: Date.now() };
    await apolloClient.mutate({ mutation: EndSessionDocument, variables: { input } });
    // The player may have come back already and started a newer one.
    const { sessionId: presentId, clearSessionId } = useAuth.getState();
    if (sessionId === presentId) clearSessionId();
  });
}

export async function logoutEndSession(): Promise<void> {
  const { deviceId } = useDeviceId.getState();
  await reported(() => apolloClient.mutate({ mutation: LogoutDocument, variables: { deviceId } }));
}

const functions = { startSession, endSession, logoutEndSession };

/** None of the three functions rejects. @public */
export const useSession = () => functions;

async function reported(request: () => Promise<unknown>): Promise<void> {
  try {
    await request();
  } catch (failure) {
    errorReporting.captureException(failure);
  }
}
