import { cleanWords, withoutMarks, withoutSeparators } from '@/shared/lib/typedText';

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

/** A field's text as its rules check it and as it is sent; no other character is ever dropped. */
export function cleanFieldValue(name: string, text: string): string {
  if (IN_GROUPS.has(name)) return withoutSeparators(text);
  // Banks name the holders of accounts in plain letters.
  return name === 'holderName' ? withoutMarks(cleanWords(text)) : cleanWords(text);
}
