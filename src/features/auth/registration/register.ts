import { getTrackingTags } from '@/entities/device';
import { apolloClient } from '@/shared/api';
import {
  RegisterUnconfirmedByEmailDocument,
  RegisterUnconfirmedByPhoneDocument,
  RegisterUnconfirmedWithBothContactsDocument,
  RegisterUserByEmailDocument,
  RegisterUserByOtpWithEmailDocument,
  RegisterUserByOtpWithPhoneDocument,
  RegisterUserByPhoneDocument,
} from '../api/registration.federated';
import type { Contact } from '../contact';
import { ensureDeviceRegistered } from '../signIn';

/** The details of a new player. Registration by code alone has no password. */
export type Credentials = Contact & { password: string; politicallyExposed: boolean };

export type BothContacts = { email: string; phone: string; password: string };

const aboutDevice = async () => ({
  deviceId: await ensureDeviceRegistered(),
  trackingTags: getTrackingTags(),
});

/** Registers a player whose contact a code has confirmed. */
export async function registerWithCode(credentials: Credentials, code: string) {
  const { method, source, password, politicallyExposed } = credentials;
  const about = { code, politicallyExposed, ...(await aboutDevice()) };
  if (method === 'email') {
    if (password) {
      const variables = { email: source, password, ...about };
      const { data } = await apolloClient.mutate({ mutation: RegisterUserByEmailDocument, variables });
      return data?.registerUserByEmail;
    }
    const variables = { email: source, ...about };
    const { data } = await apolloClient.mutate({ mutation: RegisterUserByOtpWithEmailDocument, variables });
    return data?.registerUserByOtpWithEmail;
  }
  if (password) {
    const variables = { phone: source, password, ...about };
    const { data } = await apolloClient.mutate({ mutation: RegisterUserByPhoneDocument, variables });
    return data?.registerUserByPhone;
  }
  const variables = { phone: source, ...about };
  const { data } = await apolloClient.mutate({ mutation: RegisterUserByOtpWithPhoneDocument, variables });
  return data?.registerUserByOtpWithPhone;
}

/** Registers a player at once; his contact is confirmed later. */
export async function registerUnconfirmed({ method, source, ...player }: Credentials) {
  const about = { ...player, ...(await aboutDevice()) };
  if (method === 'email') {
    const variables = { email: source, ...about };
    const { data } = await apolloClient.mutate({ mutation: RegisterUnconfirmedByEmailDocument, variables });
    return data?.registerUnconfirmedByEmail;
  }
  const variables = { phone: source, ...about };
  const { data } = await apolloClient.mutate({ mutation: RegisterUnconfirmedByPhoneDocument, variables });
  return data?.registerUnconfirmedByPhone;
}

export async function registerWithBothContacts(player: BothContacts) {
  const variables = { ...player, ...(await aboutDevice()) };
  const { data } = await apolloClient.mutate({
    mutation: RegisterUnconfirmedWithBothContactsDocument,
    variables,
  });
  return data?.registerUnconfirmedWithBothContacts;
}
