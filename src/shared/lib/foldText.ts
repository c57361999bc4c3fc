/** Letters that stand for themselves in Unicode, although people type the plain one for them. */
const PLAIN_LETTERS: Readonly<Record<string, string>> = { ł: 'l', đ: 'd', ø: 'o', ı: 'i', ß: 'ss' };

/** A text as a search compares it: in lower case, without accents and without blanks at its ends. */
export const foldText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[łđøıß]/g, (letter) => PLAIN_LETTERS[letter] ?? letter)
    .trim();
