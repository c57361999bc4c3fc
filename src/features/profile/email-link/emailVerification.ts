import { receiveSavedChange, useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import { rememberPlayer } from '@/shared/session';
import { assertSucceeded } from '@/shared/submission';
import {
  CompleteEmailVerificationDocument,
  ResendEmailVerificationDocument,
} from '../api/contactConfirmation.federated';

/** Sends the token of the link. Rejects only if the server does not call the address confirmed. */
export async function completeEmailVerification(token: string): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    const { data } = await apolloClient.mutate({
      mutation: CompleteEmailVerificationDocument,
      variables: { token },
    });
    assertSucceeded(data?.completeEmailVerification);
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
  assertSucceeded(data?.resendEmailVerification);
}
