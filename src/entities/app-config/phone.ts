import { type PhoneMaskConfig, phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { useAppConfig } from './useAppConfig';

/** How phone numbers are written in this market. */
export const usePhoneMaskConfig = (): PhoneMaskConfig => phoneMaskConfigOf(useAppConfig().config?.country);

/** The national digits of a phone number as it is stored or shown. */
export function getUserDigits(value: string | null | undefined, countryCodeDigits?: string | null): string {
  const digits = (value ?? '').replace(/\D/g, '');
  return countryCodeDigits && digits.startsWith(countryCodeDigits)
    ? digits.slice(countryCodeDigits.length)
    : digits;
}
