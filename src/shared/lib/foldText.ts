import { trimBlanks } from './typedText';

/** Unicode doesn't split these letters, although people type the plain one for them. */
const PLAIN_LETTERS: Readonly<Record<string, string>> = { ł: 'l', đ: 'd', ø: 'o', ı: 'i', ß: 'ss' };

/** A text for comparison in a search: lower case, without accents and outer spaces. */
export const foldText = (text: string): string =>
  trimBlanks(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[łđøıß]/g, (letter) => PLAIN_LETTERS[letter] ?? letter);
