import { createElement } from 'react';
import { Circle, G } from 'react-native-svg';
import { draw, fill, type IconProps, line } from '../draw';
import { gradients } from './gradient';

const ZEST = ['#FFDC00', '#FF7E00'];
const TAIL = 'M39 43.5l18.5 16.5a2 2 0 0 1 .1 2.9l-3.2 3.3a2 2 0 0 1-2.9 0L34 49Z';
const NAME =
  'M94.8 59.7q-4.6 0-8.2-1.8t-5.8-5-3.6-6.7T76 39V21.9q0-1.4.2-2.7t1.5-2q1.1-1 4-1 2.7 0 3.9 1 1.1.7 1.4 2t.2 2.8v17q0 2 .7 4.2t2.3 3.7 4.8 1.6q2.3 0 4-1.2t2.7-3.3.9-5V21.5q0-1.4.3-2.5t1.4-2 4-.8 3.8.8q1.2.9 1.4 2.2.3 1.3.3 2.7V39q0 3.7-1.3 7.3-1.2 3.6-3.6 6.6t-6 4.9-8.1 1.8m56.4-.7h-22.5q-2.7 0-3.9-.8t-1.4-2.1-.2-2.7V22q0-3.2 1.2-4.4 1.3-1.1 4.5-1.1h22.3q1.5 0 2.7.2t2 1.4.9 4-.8 3.9-2.1 1.4-2.7.2h-16.8V33h11.2q1.4 0 2.5.3t1.8 1.1.7 3.5q0 2.3-.7 3.3t-1.8 1.2-2.6.2h-11.2v5.4h17l2.6.2q1.3.3 2 1.4.9 1.2.9 4t-.8 3.9-2.1 1.4-2.7.3m19 0q-2.6 0-3.8-.9t-1.4-2l-.2-2.8V21.8q0-1.4.2-2.6t1.4-2 4-.8 3.6.7 1.8 1.7l15.3 20.5V21.8q0-1.4.2-2.6t1.5-2 3.9-.8 3.9.8q1.1.9 1.4 2.1t.2 2.7v31.5l-.2 2.6q-.3 1.3-1.4 2.1-1.2.8-4 .8-2 0-3.1-.3t-1.8-1.3l-15.8-20.9v17q0 1.3-.3 2.6t-1.4 2.1-4 .8m69.1.2h-23.6q-2.3 0-4-1.7-1.5-1.6-1.5-4 0-.9.2-1.6.1-.7.6-1.1l17-23.5h-12q-1.4 0-2.7-.2t-2.2-1.4-1-3.8q0-2.8.9-4 .8-1.1 2.1-1.4t2.7-.2h22.8q2.3 0 4 1.6 1.6 1.7 1.6 4.1 0 .9-.2 1.6t-.6 1.2l-17 23.5h13q1.4 0 2.7.2 1.2.2 2 1.4t.8 3.7q0 2.8-.8 4-.8 1-2 1.3-1.4.3-2.8.3M278 19.6l15.3 31.7q.9 1.8 1 3.1t-.8 2.3-2.8 2q-2.9 1.3-4.5.8t-3-3.5L273 34.8 262.6 56q-1.5 2.8-3 3.4-1.6.5-4.5-1-1.9-.9-2.8-1.8t-.8-2.3 1-3.1l15.3-31.7q.7-1.5 2.2-2.4 1.4-.8 3-.8 1 0 2 .4.9.3 1.7 1 .8.8 1.3 1.8m4.6 30.6h-19.4l4.7-9.5h10';

const peel = (strokeWidth: number, stroke: string) =>
  createElement(Circle, { cx: 34, cy: 37.5, r: 20.5, strokeWidth, stroke });

/**
 * Makes the letters visible on the yellow splash. Translucent, so that it also works when the whole logo has one
 * colour.
 */
const edge = (y: number, colour: string) =>
  createElement(
    G,
    { transform: `translate(0 ${y})`, opacity: 0.7 },
    peel(18, colour),
    line(TAIL + NAME, colour, 5),
  );

/** An orange for the Q, the rest of the name, and a silver band behind both. */
export const LogoQuenza = (props: IconProps) =>
  draw(
    { viewBox: '0 0 300 71', ...props },
    152,
    36,
    gradients(
      { id: 'quenza-band', from: [64, 0], to: [298, 0], colours: ['#8E9094', '#FFFFFF', '#8E9094'] },
      { id: 'quenza-name', from: [0, 14], to: [0, 60], colours: ZEST },
      { id: 'quenza-peel', from: [0, 10], to: [0, 66], colours: ZEST },
      { id: 'quenza-leaf', from: [34, 10], to: [58, 0], colours: ['#0E8A2F', '#8BE23D'] },
    ),
    fill('M66 65h232l-4 5H68Z', 'url(#quenza-band)'),
    edge(2.2, '#000'),
    edge(0, '#2A1400'),
    peel(13, 'url(#quenza-peel)'),
    fill(TAIL, 'url(#quenza-peel)'),
    fill(NAME, 'url(#quenza-name)'),
    fill(
      'M35 11C36 3.5 44 0 56 .8C55 8.5 47 13 35 11ZM33 11C25 12 19 8.5 17 2.8C26 1 32 3.5 33 11Z',
      'url(#quenza-leaf)',
    ),
  );
