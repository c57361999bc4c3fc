import { createCmsColumns, createPairs, getCmsRowsCount, getVisibleColumnsCount } from './columns';

const items = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

test.each([
  [4, 2, [[1, 4], [2], [3]]],
  [
    10,
    3,
    [
      [1, 5, 9],
      [2, 6, 10],
      [3, 7],
      [4, 8],
    ],
  ],
  [2, 1, [[1], [2]]],
  [0, 1, []],
])('%i games of a page with 3 rows take %i', (count, rows, columns) => {
  const visible = getVisibleColumnsCount(400, 144);
  expect(visible).toBe(3);
  expect(getCmsRowsCount(count, 3, visible)).toBe(rows);
  expect(createCmsColumns(items(count), rows, visible)).toEqual(columns);
});

test.each([
  [2, [[1], [2]]],
  [5, [[1, 2], [3, 4], [5]]],
])('%i games in pairs', (count, columns) => {
  expect(createPairs(items(count))).toEqual(columns);
});
