import { AppConfig } from '@/shared/config';
import { COUNTRY_ROWS } from './countryRows';

export type Country = {
  readonly name: string;
  readonly flag: string;
  /** ISO 3166-1 alpha-2. */
  readonly code: string;
  readonly dial_code: string;
  /** One element a character: a literal, or the pattern of one digit. */
  readonly mask: readonly (string | RegExp)[];
};

const DIGIT_SLOT = /[0-9]/;

/** The two regional indicators that spell the code. */
const flagOf = (code: string): string =>
  String.fromCodePoint(...Array.from(code, (letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

/** Sorted by name. */
export const COUNTRY_DATA: readonly Country[] = COUNTRY_ROWS.map(([code, name, dialCode, pattern]) => ({
  name,
  flag: flagOf(code),
  code,
  dial_code: dialCode,
  // A getter: the table is built before the first screen, and its masks would take most of the time.
  get mask() {
    return Array.from(`${dialCode} ${pattern}`, (character) => (character === 'D' ? DIGIT_SLOT : character));
  },
}));

export const countryFlagByIso: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  COUNTRY_DATA.map(({ code, flag }) => [code, flag]),
);

type DefaultCountry = Omit<Country, 'mask'> & {
  /** With "D" for a digit slot. */
  readonly mask: string;
};

function defaultCountryOfBuild(): DefaultCountry {
  if (AppConfig.IS_KENYA)
    return { name: 'Kenya', flag: flagOf('KE'), code: 'KE', dial_code: '+254', mask: '+254 DDDD DDDDDD' };
  if (AppConfig.IS_NIGERIA)
    return { name: 'Nigeria', flag: flagOf('NG'), code: 'NG', dial_code: '+234', mask: '+234 DDD DDD DDDD' };
  return { name: 'India', flag: flagOf('IN'), code: 'IN', dial_code: '+91', mask: '+91 DDDDD DDDDD' };
}

export const defaultCountryData: DefaultCountry = defaultCountryOfBuild();
