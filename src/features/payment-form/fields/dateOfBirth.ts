import { t } from '@/shared/i18n';

export const DATE_OF_BIRTH_REGEX = /^(0[1-9]|[12]\d|3[01])\.(0[1-9]|1[0-2])\.((?:19|20)\d{2})$/;

/**
 * Lays out a date while it is typed: "12031990" and "12.03.1990" alike. Autofill inserts the year first.
 * A full stop comes with the digit behind it, so that deleting back over one removes it. A digit too many stays, and the
 * rule refuses it.
 */
export function formatDateOfBirthInput(text: string): string {
  const yearFirst = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text.trim());
  const digits = yearFirst ? `${yearFirst[3]}${yearFirst[2]}${yearFirst[1]}` : text.replace(/[^0-9]/g, '');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('.');
}

/** This day that many years ago; for 29 February in a common year, the day after. */
function yearsAgo(years: number): Date {
  const today = new Date();
  return new Date(today.getFullYear() - years, today.getMonth(), today.getDate());
}

/** Players are between 18 and 100 years old, by the calendar of their time zone. */
export function validateDateOfBirth(text: string): true | string {
  const [, day, month, year] = DATE_OF_BIRTH_REGEX.exec(text.trim()) ?? [];
  const birth = new Date(Number(year), Number(month) - 1, Number(day));
  // Days that a month lacks move on into the next one.
  if (birth.getDate() !== Number(day) || birth < yearsAgo(100)) {
    return t('withdrawalRequestScreen:errors.dateOfBirth.invalid');
  }
  return birth <= yearsAgo(18) || t('withdrawalRequestScreen:errors.dateOfBirth.minAge');
}
