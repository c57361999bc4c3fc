/** Properties of a button inside a field, whose press must not take the focus from the text; phones never do that. */
export const keepFocus = {};
