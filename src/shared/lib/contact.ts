import { countMaskSlots, digitsOf, isNationalNumber } from './phoneMask';
import type { PhoneMaskConfig } from './phoneMaskConfig';
import { validateEmail } from './validateEmail';

export type ContactMethod = 'email' | 'phone';

/** What a contact field takes; "auto" is either. */
export type ContactFieldMode = ContactMethod | 'auto';

/** "auto": clearly neither an e-mail address nor a phone number. */
export function detectInputType(contact: string | undefined): ContactFieldMode {
  if (!contact) return 'auto';
  if (contact.includes('@')) return 'email';
  return /^[0-9]{7,}$/.test(contact.replace(/^\+/, '').replace(/[-()\s]/g, '')) ? 'phone' : 'auto';
}

export function detectMethod(contact: string, preferred?: ContactFieldMode): ContactMethod {
  const kind = detectInputType(contact);
  if (kind !== 'auto') return kind;
  return preferred === 'email' ? 'email' : 'phone';
}

/** Turns a contact from the server, with phones as bare digits, into the form that a field takes. */
export function restoreContactFormat(contact: string | undefined): string {
  if (!contact) return '';
  return /^[0-9]+$/.test(contact) ? `+${contact}` : contact;
}

/** The 0 behind the dial code: only calls within a country need it. */
const TRUNK_ZERO = /^(254|234|61|91|54|381)0/;

/** A phone number for the server: digits, the dial code first. */
export const formatPhoneForApi = (phone: string | null | undefined): string =>
  digitsOf(phone ?? '').replace(TRUNK_ZERO, '$1');

/** A phone number of the profile for display. */
export const formatProfilePhone = (phone: string | null | undefined): string =>
  !phone || phone.startsWith('+') ? (phone ?? '') : `+${phone}`;

/** The digits of a phone number without its dial code, which is recognised by its "+" only. */
export function getNationalDigits(phone: string, dialCode: string): string {
  const digits = digitsOf(phone);
  return phone.startsWith(dialCode) ? digits.slice(digitsOf(dialCode).length) : digits;
}

/**
 * Whether a contact field holds a complete number of the market. Without its dial code it could belong to another
 * country.
 */
export const isPhoneComplete = (
  value: string,
  { code, maskUserDigitsLength }: Pick<PhoneMaskConfig, 'code' | 'maskUserDigitsLength'>,
): boolean =>
  value.startsWith(code) && isNationalNumber(getNationalDigits(value, code), maskUserDigitsLength, code);

type ContactToValidate = {
  readonly value: string;
  readonly country: { readonly mask: string; readonly dial_code: string };
  readonly errorMessages: { readonly required: string; readonly email: string; readonly invalid: string };
};

/** True, or the message of the first rule that the contact breaks. */
export function validateEmailOrPhone({ value, country, errorMessages }: ContactToValidate): true | string {
  if (!value) return errorMessages.required;
  const kind = detectInputType(value);
  if (kind === 'email') return validateEmail(value, errorMessages.email) ?? true;
  const phone = { code: country.dial_code, maskUserDigitsLength: countMaskSlots(country.mask) };
  return (kind === 'phone' && isPhoneComplete(value, phone)) || errorMessages.invalid;
}
