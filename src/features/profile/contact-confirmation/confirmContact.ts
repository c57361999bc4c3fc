import { isExpiredCode } from '@/entities/confirmation';
import { receiveSavedChange, useProfile } from '@/entities/profile';
import { apolloClient } from '@/shared/api';
import type { ContactMethod } from '@/shared/lib/contact';
import { digitsOf } from '@/shared/lib/phoneMask';
import { rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';
import {
  CompleteEmailConfirmationDocument,
  CompletePhoneConfirmationDocument,
} from '../api/contactConfirmation.federated';

/** Checks a one-time code on the server. The profile shows the contact as confirmed at once and is reloaded. */
export async function confirmContact(type: ContactMethod, value: string, code: string): Promise<void> {
  const isSamePlayer = rememberPlayer();
  try {
    if (type === 'email') await confirmEmail(value, code);
    else await confirmPhone(value, code);
  } catch (failure) {
    // The server may have accepted the code although the answer got lost: then the code is no longer valid.
    const isUnsettled = !isRefusal(failure) || isExpiredCode(failure);
    if (isUnsettled && (await isConfirmed(type, value))) return;
    throw failure;
  }
  if (!isSamePlayer()) return;
  receiveSavedChange(
    type === 'email' ? { email: value, emailConfirmed: true } : { phone: value, phoneConfirmed: true },
  );
  void useProfile.getState().loadProfile();
}

async function confirmEmail(email: string, code: string): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: CompleteEmailConfirmationDocument,
    variables: { email, code },
  });
  assertAccepted(data?.completeEmailConfirmation);
}

async function confirmPhone(phone: string, code: string): Promise<void> {
  const { data } = await apolloClient.mutate({
    mutation: CompletePhoneConfirmationDocument,
    variables: { phone, code },
  });
  assertAccepted(data?.completePhoneConfirmation);
}

/** What the server says now; false when it cannot be reached. */
async function isConfirmed(type: ContactMethod, value: string): Promise<boolean> {
  const profile = await useProfile.getState().loadProfile();
  if (!profile) return false;
  return type === 'email'
    ? !!profile.emailConfirmed && profile.email?.toLowerCase() === value.toLowerCase()
    : !!profile.phoneConfirmed && digitsOf(profile.phone ?? '') === value;
}
