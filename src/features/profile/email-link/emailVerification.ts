import { receiveSavedChange, useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { rememberPlayer } from '@/shared/session';
import { RefusedError } from '@/shared/submission';
import {
  CompleteEmailVerificationDocument,
  ResendEmailVerificationDocument,
} from '../api/contactConfirmation.federated';

/** These two say plainly that they succeeded: anything else is a refusal. */
function assertSuccess(answer: { success?: boolean | null; message?: string | null } | null | undefined) {
  if (answer?.success !== true) throw new RefusedError(answer?.message ?? '');
}

/** Hands in the token of the link. Fails only for an address that the server does not call confirmed either. */
export async function completeEmailVerification(token: string): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    const { data } = await apolloClient.mutate({
      mutation: CompleteEmailVerificationDocument,
      variables: { token },
    });
    assertSuccess(data?.completeEmailVerification);
  } catch (failure) {
    // The link may have been opened before, or the answer got lost.
    const profile = isSamePlayer() ? await useProfile.getState().loadProfile() : undefined;
    if (profile?.emailConfirmed) return;
    throw failure;
  }
  if (!isSamePlayer()) return;
  receiveSavedChange({ emailConfirmed: true });
  void useProfile.getState().loadProfile();
}

export async function resendEmailVerification(): Promise<void> {
  const { data } = await apolloClient.mutate({ mutation: ResendEmailVerificationDocument });
  assertSuccess(data?.resendEmailVerification);
}
