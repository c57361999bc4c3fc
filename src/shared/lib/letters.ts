import { LETTERS, LOWERCASE_LETTERS, MARKS, NUMBERS, UPPERCASE_LETTERS } from './letterTables';

/**
 * Returns a function that tests whether a text contains a character of a class. The table is read at the first call.
 */
function finderOf(table: () => string): (text: string) => boolean {
  let edges: number[] | undefined;

  /** The table alternates between the first code point of a range and the first one after it. */
  const isMember = (codePoint: number, sorted: number[]): boolean => {
    let low = 0;
    let high = sorted.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((sorted[middle] ?? 0) <= codePoint) low = middle + 1;
      else high = middle;
    }
    return low % 2 === 1;
  };

  return (text) => {
    if (!edges) {
      let at = 0;
      edges = table()
        .split(' ')
        .map((distance) => {
          at += Number.parseInt(distance, 36);
          return at;
        });
    }
    for (const character of text) if (isMember(character.codePointAt(0) ?? 0, edges)) return true;
    return false;
  };
}

/** A letter of any script. */
export const hasLetter = finderOf(() => LETTERS);
export const hasUppercaseLetter = finderOf(() => UPPERCASE_LETTERS);
export const hasLowercaseLetter = finderOf(() => LOWERCASE_LETTERS);
/** A mark that belongs to the letter before it: a combining accent, or a vowel sign of Indian scripts. */
export const hasMark = finderOf(() => MARKS);
/** Digits of all scripts, and signs such as ² and Ⅳ. */
export const hasNumber = finderOf(() => NUMBERS);
