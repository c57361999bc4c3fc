/** Phone keyboards type a curly apostrophe where names and addresses have a straight one. */
export const straightenApostrophes = (text: string): string => text.replaceAll('’', "'");

/**
 * A number or code without the marks that people write between its groups: "00-950", "411 001", "12.345.678".
 * Any other character stays, so that a rule can refuse it.
 */
export const withoutSeparators = (text: string): string => text.replace(/[\s.-]/g, '');
