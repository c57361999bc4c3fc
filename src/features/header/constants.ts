/** Height of the brand header below the safe area: the content row and the space above and below it. */
export const HEADER_HEIGHT = 48;
export const HEADER_VERTICAL_PADDING = 8;
export const LOGO_HEIGHT = 32;
export const LOGO_MAX_WIDTH = 100;
