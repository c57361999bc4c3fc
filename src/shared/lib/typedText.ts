/** Phone keyboards type a curly apostrophe where names and addresses have a straight one. */
export const straightenApostrophes = (text: string): string => text.replaceAll('’', "'");

/** "Dąbrowski" as machines write it: "Dabrowski". The stroke of "ł" is the one mark that Unicode does not take off. */
export const withoutMarks = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ł', 'l')
    .replaceAll('Ł', 'L');

/** Drops the invisible marks too that copied text brings along: phones put them around a number. */
export const withoutBlanks = (text: string): string =>
  text.replace(/[\s\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g, '');

/**
 * A number or code without the marks that people write between its groups: "00-950", "411 001", "12.345.678". A web page
 * writes its hyphens as dashes. Any other character stays, so that a rule can refuse it.
 */
export const withoutSeparators = (text: string): string =>
  withoutBlanks(text).replace(/[.\u2010-\u2015\u2212-]/g, '');

/** The zeros of the scripts that phones type; the other nine digits follow each. */
const ZEROS = [...'٠۰०০੦૦୦௦౦೦൦๐໐၀០０'].map((zero) => zero.charCodeAt(0));

/** A phone set to Hindi or Arabic types digits of that script, and the separators of Arabic numbers. */
export const toLatinDigits = (text: string): string =>
  text.replace(/[\u0660-\uff19]/g, (character) => {
    if (character === '٫') return '.';
    if (character === '٬') return ',';
    const code = character.charCodeAt(0);
    const zero = ZEROS.find((first) => code >= first && code < first + 10);
    return zero === undefined ? character : String(code - zero);
  });
