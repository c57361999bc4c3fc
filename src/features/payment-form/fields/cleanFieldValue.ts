import { straightenApostrophes, withoutSeparators } from '@/shared/lib/typedText';

/** Numbers and codes, which people write in groups. */
const IN_GROUPS: ReadonlySet<string> = new Set([
  'postcode',
  'iban',
  'verifiedAccountNumber',
  'accountNumber',
  'ifscCode',
  'cbuCvu',
  'cvu',
  'docId',
]);

/** What was typed without blanks at its ends and apostrophes that a keyboard has curled. */
export const cleanText = (text: string): string => straightenApostrophes(text.trim());

/** A field's text as its rules check it and as it is sent; no other character is ever dropped. */
export const cleanFieldValue = (name: string, text: string): string =>
  IN_GROUPS.has(name) ? withoutSeparators(text) : cleanText(text);
