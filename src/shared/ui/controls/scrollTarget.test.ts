import { scrollTarget } from './scrollTarget';

const boxes = [0, 100, 200, 300, 390, 480].map((x) => ({ x, width: 90 }));

test.each([
  ['the first option shows the start', 0, 3, 200, 0],
  ['the last option shows the end', 5, 4, 0, 'end'],
  ['moving forward brings the following option in', 2, 1, 0, 46],
  ['moving backward brings the option before in', 2, 3, 300, 116],
  ['a neighbour in view moves nothing', 1, 0, 0, undefined],
  ['an unknown option moves nothing', -1, 0, 0, undefined],
])('%s', (_rule, selected, previous, offset, target) => {
  expect(scrollTarget(boxes, selected, previous, { offset, width: 360 })).toBe(target);
});
