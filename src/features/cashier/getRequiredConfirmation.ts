import type { RemoteAppConfig } from '@/entities/app-config';
import type { Profile } from '@/entities/profile';
import type { ContactMethod } from '@/shared/lib/contact';
import type { PaymentPurpose } from './getPaymentOutcome';

type Demands = Pick<NonNullable<RemoteAppConfig['otpConfiguration']>, 'email' | 'phone' | 'logic'>;
type Contacts = Partial<Pick<Profile, 'phone' | 'emailConfirmed' | 'phoneConfirmed'>>;

/** The contact to confirm now, and the one to confirm after it. */
export type RequiredConfirmation = { type: ContactMethod; nextType: ContactMethod | null };

/** Which contacts the player has to confirm before he can pay; nothing when he can. */
export function getRequiredConfirmation(
  demands: Demands | null | undefined,
  profile: Contacts | null | undefined,
  purpose: PaymentPurpose,
): RequiredConfirmation | undefined {
  const order: ContactMethod[] = profile?.phone ? ['phone', 'email'] : ['email', 'phone'];
  const required = order.filter((contact) => demands?.[contact]?.[purpose]);
  const pending = required.filter((contact) => !profile?.[`${contact}Confirmed`]);
  const [type, nextType = null] = pending;
  if (!type) return undefined;
  if (demands?.logic !== 'any') return { type, nextType };
  // One confirmed contact is enough.
  return pending.length < required.length ? undefined : { type, nextType: null };
}
