import { resolveKycAddress } from '@/entities/payment-methods';
import type { Profile } from '@/entities/profile';
import { cleanFieldValue } from '@/features/payment-form';
import { formatPhoneForApi, formatProfilePhone } from '@/shared/lib/contact';
import { formatCalendarDay } from '@/shared/lib/dates';

/** What some markets have to know of a player before his first deposit, in the order of the form. */
export const COMPLETE_PROFILE_FIELDS = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'country',
  'city',
  'street',
  'postcode',
  'email',
  'phone',
] as const;
export type CompleteProfileName = (typeof COMPLETE_PROFILE_FIELDS)[number];
export type CompleteProfileValues = Record<CompleteProfileName, string>;

type KnownProfile = Pick<Profile, 'firstName' | 'lastName' | 'birthdate' | 'email' | 'phone' | 'kycAddress'>;

export function buildCompleteProfilePrefill(profile: KnownProfile | null | undefined): CompleteProfileValues {
  const address = profile?.kycAddress;
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    dateOfBirth: formatCalendarDay(profile?.birthdate) ?? '',
    country: address?.country ?? '',
    city: address?.city ?? '',
    street: resolveKycAddress(address),
    postcode: address?.postcode ?? '',
    email: profile?.email ?? '',
    phone: formatProfilePhone(profile?.phone),
  };
}

/** The address as the profile has it once the server has saved these values. */
export const addressOf = ({ country, city, street, postcode }: CompleteProfileValues) =>
  ({
    __typename: 'KycAddress',
    ...{ country, city, street, postcode },
    buildingNumber: null,
    fullAddress: null,
  }) satisfies Profile['kycAddress'];

export const hasProfileValue = (value: string): boolean => value.trim() !== '';

export const isProfileComplete = (profile: KnownProfile | null | undefined): boolean =>
  Object.values(buildCompleteProfilePrefill(profile)).every(hasProfileValue);

/**
 * The values that the player has entered, as the rules have cleaned them. What the casino knows already is not sent.
 */
export function buildUpdatePersonalInformationInput(
  values: CompleteProfileValues,
  lockedFields: ReadonlySet<CompleteProfileName>,
): Record<string, string> {
  const entered = COMPLETE_PROFILE_FIELDS.filter(
    (name) => !lockedFields.has(name) && hasProfileValue(values[name]),
  );
  return Object.fromEntries(
    entered.map((name) => [
      name === 'dateOfBirth' ? 'birthdate' : name,
      name === 'phone' ? `+${formatPhoneForApi(values.phone)}` : cleanFieldValue(name, values[name]),
    ]),
  );
}
