/** Position of each logo's symbol in its drawing: x, y, width, height. Shown alone where the name does not fit. */
export const LOGO_SIGNS = {
  orvane: [2, 2, 32, 32],
  tamsic: [0, 4.5, 27, 25],
  rumbo88: [0, 0, 36, 36],
  quenza: [2, 0, 62, 71],
  draxa: [98, 0, 57, 68],
} as const;
