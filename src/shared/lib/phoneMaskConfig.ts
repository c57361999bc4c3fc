import { countryFlagByIso } from './countries';
import { COUNTRY_ROWS } from './countryRows';
import { lookUp } from './lookUp';
import {
  countMaskSlots,
  digitsOf,
  formatPhoneDisplay,
  getDynamicPhoneMask,
  getMaskForUserDigits,
  getUserDigits,
} from './phoneMask';

/** Converts the server's mask, in which "9" is a digit and "-" a separator, to ours, without the dial code. */
export function formattedMask(serverMask: string): string {
  const mask = serverMask.replace(/-/g, ' ').replace(/9/g, 'D');
  return mask.startsWith('(') ? mask : ` ${mask}`;
}

export type PhoneMaskConfig = {
  readonly flag: string;
  readonly mask: string;
  /** Absent while no country is configured; `code` is only a guess then. */
  readonly countryCodeDigits: string | undefined;
  readonly maskUserDigitsLength: number;
  readonly code: string;
  readonly maxFormattedPhoneLength: number;
  readonly getMaskForDigits: (userDigits: string) => string;
};

type ConfiguredCountry = {
  readonly code?: string | null;
  readonly mask?: string | null;
  readonly iso?: string | null;
};

/**
 * How phone numbers are written in the country that the server configures. Missing values come from our own table.
 */
export function phoneMaskConfigOf(country: ConfiguredCountry | null | undefined): PhoneMaskConfig {
  const isComplete = !country || (country.code && country.mask);
  const [, , dialCode, pattern = ''] =
    (!isComplete && COUNTRY_ROWS.find((row) => row[country.iso ? 0 : 2] === (country.iso || country.code))) ||
    [];
  const code = country?.code || dialCode || '+91';
  const dynamicMask = getDynamicPhoneMask(code);
  const mask = dynamicMask?.zeroMask ?? code + formattedMask(country?.mask || pattern);
  const maskUserDigitsLength = countMaskSlots(mask);
  return {
    flag: lookUp(countryFlagByIso, country?.iso ?? 'IN') ?? '',
    mask,
    countryCodeDigits: digitsOf(country?.code || dialCode || '') || undefined,
    maskUserDigitsLength,
    code,
    maxFormattedPhoneLength: formatPhoneDisplay('0'.repeat(maskUserDigitsLength), mask).length,
    getMaskForDigits: (userDigits) => (dynamicMask ? getMaskForUserDigits(dynamicMask, userDigits) : mask),
  };
}

/** A number from the server, as contact fields write it. Without a mask that fits, all digits are shown. */
export function formatKnownPhone(
  phone: string | null | undefined,
  { countryCodeDigits, getMaskForDigits }: PhoneMaskConfig,
): string {
  const digits = digitsOf(phone ?? '');
  const national = getUserDigits(digits, countryCodeDigits);
  const mask = getMaskForDigits(national);
  const isFitting = national !== digits && national.length === countMaskSlots(mask);
  return isFitting ? formatPhoneDisplay(national, mask) : digits && `+${digits}`;
}
