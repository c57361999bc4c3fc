import { useDeviceId } from '@/entities/device';
import { apolloClient } from '@/shared/api';
import { assertAccepted, RefusedError } from '@/shared/submission';
import { LoginDocument, type LoginWithOtpDocument } from './api/signIn.federated';
import type { Contact } from './contact';
import type { TokenPair } from './postAuth';

type Answer = {
  success?: boolean | null;
  accessToken?: string | null;
  refreshToken?: string | null;
};

/** Only an answer with both tokens signs a player in. */
export function readTokens(answer: Answer | null | undefined): TokenPair {
  // Not the player's doing: the same press may work.
  if (!answer) throw new Error('The server answered null');
  assertAccepted(answer);
  const { accessToken, refreshToken } = answer;
  if (!accessToken || !refreshToken) throw new RefusedError();
  return { accessToken, refreshToken };
}

export const ensureDeviceRegistered = () => useDeviceId.getState().ensureDeviceRegistered();

/** Returns undefined for an account that comes from the old platform: its player continues with a code. */
export async function signInWithPassword(
  { method, source }: Contact,
  password: string,
): Promise<TokenPair | undefined> {
  const deviceId = await ensureDeviceRegistered();
  const { data } = await apolloClient.mutate({
    mutation: LoginDocument,
    variables: { [method]: source, password, deviceId },
  });
  return data?.auth?.migratedUserFlow ? undefined : readTokens(data?.auth);
}

/** The login and the registration each have an operation of their own for the same thing. */
export async function signInWithCode(
  mutation: typeof LoginWithOtpDocument,
  { method, source }: Contact,
  code: string,
  password: string | undefined,
): Promise<TokenPair> {
  const deviceId = await ensureDeviceRegistered();
  const { data } = await apolloClient.mutate({
    mutation,
    variables: { [method]: source, code, deviceId, password },
  });
  return readTokens(data?.authWithOtp);
}
