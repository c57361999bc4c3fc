/**
 * How names, cities and streets may be written. A text is judged by its shape, one sign for each character:
 * L letter, M mark that belongs to the letter before it, 9 digit, "-" separator, "." full stop, "?" anything else.
 */
import { t } from '@/shared/i18n';
import { hasLetter, hasMark } from '@/shared/lib/letters';
import { cleanWords } from '@/shared/lib/typedText';

type Fault = 'invalidChars' | 'startEnd' | 'doubleSeparator';

function signOf(character: string): string {
  if (/[0-9]/.test(character)) return '9';
  if (/[ '-]/.test(character)) return '-';
  if (character === '.') return '.';
  if (hasLetter(character)) return 'L';
  return hasMark(character) ? 'M' : '?';
}

const shapeOf = (text: string): string => Array.from(text, signOf).join('');

function faultOfWords(shape: string): Fault | undefined {
  if (!/^(?:LM*|-)+$/.test(shape)) return 'invalidChars';
  if (!/^L/.test(shape) || !/LM*$/.test(shape)) return 'startEnd';
  return shape.includes('--') ? 'doubleSeparator' : undefined;
}

function faultOfStreet(shape: string): Fault | undefined {
  if (!/^(?:LM*|[9.-])+$/.test(shape)) return 'invalidChars';
  if (!/^[L9]/.test(shape) || !/(?:LM*|9)$/.test(shape)) return 'startEnd';
  return /--|\.\./.test(shape) ? 'doubleSeparator' : undefined;
}

/** Tests a whole text. Each character counts once, also those outside the basic plane. */
const patternOf = (faultOf: (shape: string) => Fault | undefined, longest: number) => ({
  test(text: string): boolean {
    const shape = shapeOf(text);
    return shape.length >= 2 && shape.length <= longest && !faultOf(shape);
  },
});

/** @public */
export const NAMES_REGEX = patternOf(faultOfWords, 50);
/** @public */
export const CITY_REGEX = patternOf(faultOfWords, 255);
/** @public */
export const STREET_REGEX = patternOf(faultOfStreet, 255);

/** Words of ASCII letters, joined by one separator each. */
export const STATE_REGEX = /^(?=.{1,255}$)[A-Za-z]+(?:[ '-][A-Za-z]+)*$/;

export function validateName(text: string): true | string {
  const fault = faultOfWords(shapeOf(cleanWords(text)));
  if (!fault) return true;
  if (fault === 'startEnd') return t('withdrawalRequestScreen:errors.validation.startEndLetter');
  return t(`withdrawalRequestScreen:errors.validation.${fault}`);
}

export const validateCity = validateName;

/** Serbian streets need no house number. */
export function validateAddress(text: string, countryCode?: string): true | string {
  const street = cleanWords(text);
  const fault = faultOfStreet(shapeOf(street));
  if (fault === 'startEnd') return t('withdrawalRequestScreen:errors.address.startEndLetterOrNumber');
  if (fault) return t(`withdrawalRequestScreen:errors.address.${fault}`);
  if (countryCode === 'RS') return true;
  if (!/[0-9]/.test(street)) return t('withdrawalRequestScreen:errors.address.mustContainDigit');
  return street.includes(' ') || t('withdrawalRequestScreen:errors.address.mustContainSpace');
}
