import { parseLinearGradient } from './parseLinearGradient';

test.each([
  ['linear-gradient(90deg, #FF0000 0%, #0000FF 100%)', 90, ['#FF0000', '#0000FF'], [0, 1]],
  ['LINEAR-GRADIENT(45DEG, red, blue,)', 45, ['red', 'blue'], undefined],
  ['linear-gradient(rgba(1, 2, 3, 0.5) 10%, blue)', 180, ['rgba(1, 2, 3, 0.5)', 'blue'], undefined],
  ['linear-gradient(to right, red)', 180, ['to right', 'red'], undefined],
  ['linear-gradient(red -20%, blue 150%)', 180, ['red', 'blue'], [0, 1]],
])('%s', (text, angle, colors, locations) => {
  expect(parseLinearGradient(text)).toEqual({ angle, colors, locations });
});

test.each([undefined, '', 'red', 'linear-gradient(red)', 'linear-gradient (red, blue)'])(
  '%p is no gradient',
  (text) => expect(parseLinearGradient(text)).toBeNull(),
);
