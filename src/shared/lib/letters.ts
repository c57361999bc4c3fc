import { LETTERS, LOWERCASE_LETTERS, MARKS, NUMBERS, UPPERCASE_LETTERS } from './letterTables';

/** Tells whether a text holds a character of the class whose table is given; reads the table when first asked. */
function finderOf(table: () => string): (text: string) => boolean {
  let edges: number[] | undefined;

  /** Edges alternate between the first code point of the class and the first beyond it. */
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
/** A sign that belongs to the letter before it: an accent of its own, a vowel sign of Indian scripts. */
export const hasMark = finderOf(() => MARKS);
/** Digits of all scripts, and signs such as ² and Ⅳ. */
export const hasNumber = finderOf(() => NUMBERS);
