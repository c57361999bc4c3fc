import { resolveKycAddress } from '@/entities/payment-methods';
import type { Profile } from '@/entities/profile';
import { formatProfilePhone } from '@/shared/lib/contact';
import { formatCalendarDay } from '@/shared/lib/dates';

/** What a payment form reads of the player. */
export type FormProfile = Pick<
  Profile,
  'id' | 'firstName' | 'lastName' | 'email' | 'phone' | 'birthdate' | 'kycAddress'
>;

/** Personal fields that the profile can fill, in the order of the forms. */
export const PERSONAL_PROFILE_FIELDS = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'country',
  'city',
  'street',
  'postcode',
  'phone',
  'email',
] as const;

type ProfileFallback = Record<(typeof PERSONAL_PROFILE_FIELDS)[number], string>;

/** The profile's values as the fields of a form hold them; empty for missing ones. */
export const getProfileFallback = (profile: FormProfile): ProfileFallback => ({
  firstName: profile.firstName ?? '',
  lastName: profile.lastName ?? '',
  email: profile.email ?? '',
  phone: formatProfilePhone(profile.phone?.trim()),
  dateOfBirth: formatCalendarDay(profile.birthdate) ?? '',
  country: profile.kycAddress?.country ?? '',
  city: profile.kycAddress?.city ?? '',
  street: resolveKycAddress(profile.kycAddress),
  postcode: profile.kycAddress?.postcode ?? '',
});
