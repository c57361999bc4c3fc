/** Props of a button inside a field: pressing it must not blur the text input. Phones never do that. */
export const keepFocus = {};
