import { boundsOf, clampButton, menuTop } from './placement';

const bounds = boundsOf(800, { top: 24, bottom: 48 }, 10);

test.each([
  ['above the top', -100, 42],
  ['where it is', 300, 300],
  ['below the end', 900, 700],
])('a button dragged %s stops there', (_where, position, expected) => {
  expect(clampButton(position, bounds)).toBe(expected);
});

test.each([
  ['below the button', 100, 200, 150],
  ['above it near the end of the screen', 700, 200, 494],
  ['below it while its height is unknown', 690, 0, 740],
  ['with its end on screen when it is too tall', 300, 720, 24],
])('the menu opens %s', (_where, button, height, expected) => {
  expect(menuTop(button, height, bounds)).toBe(expected);
});
