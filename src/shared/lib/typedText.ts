/** Phone keyboards type curly apostrophes; names and addresses have straight ones. */
export const straightenApostrophes = (text: string): string => text.replaceAll('’', "'");

/** "Dąbrowski" without accents: "Dabrowski". Unicode does not split "ł", so that is replaced here. */
export const withoutMarks = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ł', 'l')
    .replaceAll('Ł', 'L');

/** Blanks and invisible marks: phones put them around copied numbers. */
const BLANK = '[\\s\\u00ad\\u200b-\\u200f\\u202a-\\u202e\\u2060-\\u206f\\ufeff]';
const BLANKS = new RegExp(BLANK, 'g');
const OUTER_BLANKS = new RegExp(`^${BLANK}+|${BLANK}+$`, 'g');

export const withoutBlanks = (text: string): string => text.replace(BLANKS, '');

export const trimBlanks = (text: string): string => text.replace(OUTER_BLANKS, '');

/** Words as they are checked and sent: trimmed, with plain spaces, straight apostrophes and one form for each letter. */
export const cleanWords = (text: string): string =>
  straightenApostrophes(trimBlanks(text).replace(/\s/g, ' ')).normalize('NFC');

/**
 * A number or code without the separators that people write: "00-950", "411 001", "12.345.678". Web pages use dashes
 * as hyphens. All other characters stay, so that a rule can refuse them.
 */
export const withoutSeparators = (text: string): string =>
  withoutBlanks(text).replace(/[.\u2010-\u2015\u2212-]/g, '');

/** The zeros of the scripts that phones type; the other digits follow each. */
const ZEROS = [...'٠۰०০੦૦୦௦౦೦൦๐໐၀០０'].map((zero) => zero.charCodeAt(0));

/** A phone set to Hindi or Arabic types digits of that script, and Arabic separators. */
export const toLatinDigits = (text: string): string =>
  text.replace(/[\u0660-\uff19]/g, (character) => {
    if (character === '٫') return '.';
    if (character === '٬') return ',';
    const code = character.charCodeAt(0);
    const zero = ZEROS.find((first) => code >= first && code < first + 10);
    return zero === undefined ? character : String(code - zero);
  });
