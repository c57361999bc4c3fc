import { createElement } from 'react';
import { Defs, LinearGradient, Stop } from 'react-native-svg';

type Gradient = {
  /** Global to a page in a browser, so it begins with the brand's name. */
  id: string;
  /** Start and end in the drawing's own units. */
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** Spread evenly. */
  colours: readonly string[];
};

export const gradients = (...all: Gradient[]) =>
  createElement(
    Defs,
    null,
    ...all.map(({ id, from: [x1, y1], to: [x2, y2], colours }) =>
      createElement(
        LinearGradient,
        { id, gradientUnits: 'userSpaceOnUse', x1, y1, x2, y2 },
        ...colours.map((stopColor, i) =>
          createElement(Stop, { offset: i / (colours.length - 1), stopColor }),
        ),
      ),
    ),
  );
