/**
 * Phone masks: every "D" is a slot for one digit, every other character stands for itself, and a mask
 * begins with the dial code ("+254 DDDD DDDDD"). National digits are those after the dial code.
 */
type DynamicPhoneMask = {
  readonly defaultMask: string;
  /** For national numbers typed with their leading 0, which needs a slot. */
  readonly zeroMask: string;
  readonly expectedDigits: number;
  readonly expectedDigitsWithZero: number;
  readonly allowedPrefixes?: readonly string[];
};

export const DYNAMIC_PHONE_MASKS: ReadonlyMap<string, DynamicPhoneMask> = new Map([
  [
    '+254',
    {
      defaultMask: '+254 DDDD DDDDD',
      zeroMask: '+254 DDDD DDDDDD',
      expectedDigits: 9,
      expectedDigitsWithZero: 10,
    },
  ],
  [
    '+234',
    {
      defaultMask: '+234 DDD DDD DDDD',
      zeroMask: '+234 DDD DDDD DDDD',
      expectedDigits: 10,
      expectedDigitsWithZero: 11,
    },
  ],
  [
    '+61',
    {
      defaultMask: '+61 D DDDD DDDD',
      zeroMask: '+61 DD DDDD DDDD',
      expectedDigits: 9,
      expectedDigitsWithZero: 10,
      allowedPrefixes: ['4', '04'],
    },
  ],
]);

export const getDynamicPhoneMask = (dialCode: string): DynamicPhoneMask | undefined =>
  DYNAMIC_PHONE_MASKS.get(dialCode);

export const getMaskForUserDigits = (entry: DynamicPhoneMask, userDigits: string): string =>
  userDigits.startsWith('0') ? entry.zeroMask : entry.defaultMask;

export const getExpectedDigitsCount = (entry: DynamicPhoneMask, userDigits: string): number =>
  userDigits.startsWith('0') ? entry.expectedDigitsWithZero : entry.expectedDigits;

/** How many national digits a complete number has, given those typed so far. */
export function getExpectedPhoneDigitsCount(
  userDigits: string,
  defaultCount: number,
  dialCode: string,
): number {
  const entry = getDynamicPhoneMask(dialCode);
  if (entry) return getExpectedDigitsCount(entry, userDigits);
  return userDigits.startsWith('0') ? defaultCount + 1 : defaultCount;
}

/**
 * Calls from abroad put a 9 before Argentina's mobile numbers, and phones store them so: +54 9 11 2345 6789. No number of
 * 10 digits begins with it.
 */
const mobilePrefixOf = (dialCode: string, defaultCount: number): string | undefined =>
  dialCode === '+54' && defaultCount === 10 ? '9' : undefined;

/** Whether these are the digits of a complete national number. */
export function isNationalNumber(digits: string, defaultCount: number, dialCode: string): boolean {
  const prefix = mobilePrefixOf(dialCode, defaultCount);
  return (
    defaultCount > 0 &&
    !digits.startsWith('00') &&
    !(prefix && digits.startsWith(prefix)) &&
    digits.length === getExpectedPhoneDigitsCount(digits, defaultCount, dialCode) &&
    isUserDigitsPrefixAllowed(dialCode, digits)
  );
}

/**
 * The national digits of a number as people write it: with the national 0, with the dial code, or with 00 before
 * that. Only a complete number shows which; all other digits stay as they are and are never cut.
 */
export function readNationalDigits(digits: string, defaultCount: number, dialCode: string): string {
  const dialDigits = digitsOf(dialCode);
  const mobile = mobilePrefixOf(dialCode, defaultCount) ?? '';
  const national = ['', dialDigits, `00${dialDigits}`]
    .flatMap((prefix) => [prefix, prefix + mobile])
    .filter((prefix) => digits.startsWith(prefix))
    .map((prefix) => digits.slice(prefix.length))
    .find((rest) => isNationalNumber(rest, defaultCount, dialCode));
  if (national === undefined) return digits;
  // Where the mask has a slot for the 0 it stays visible.
  return getDynamicPhoneMask(dialCode) ? national : national.replace(/^0/, '');
}

/** False when no number of the country begins with these digits; a number still being typed passes. */
export function isUserDigitsPrefixAllowed(dialCode: string, userDigits: string): boolean {
  const prefixes = getDynamicPhoneMask(dialCode)?.allowedPrefixes;
  return (
    !prefixes || prefixes.some((prefix) => userDigits.startsWith(prefix) || prefix.startsWith(userDigits))
  );
}

export const digitsOf = (text: string): string => text.replace(/[^0-9]/g, '');

export const countMaskSlots = (mask: string): number => mask.split('D').length - 1;

/** Fills a mask with digits; a separator appears only once a digit follows it. */
export function formatPhoneDisplay(digits: string | undefined, mask: string): string {
  if (!digits) return '';
  let used = 0;
  let shown = '';
  for (const character of mask) {
    if (character !== 'D') shown += character;
    else if (used < digits.length) shown += digits[used++];
    else break;
  }
  return shown.replace(/[^0-9]+$/, '');
}

/** The national digits of a phone number as it is stored or shown. */
export function getUserDigits(value: string | null | undefined, countryCodeDigits?: string | null): string {
  const digits = digitsOf(value ?? '');
  return countryCodeDigits && digits.startsWith(countryCodeDigits)
    ? digits.slice(countryCodeDigits.length)
    : digits;
}
