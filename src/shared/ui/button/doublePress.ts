/** A second touch within this time was meant for what the first one has replaced. */
export const DOUBLE_PRESS_MS = 400;
