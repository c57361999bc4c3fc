import { listKeys } from './listKeys';

test('what stands in a list twice has two keys, and what stays keeps its own', () => {
  const before = listKeys(['a', 'a', 'b', 'a']);
  expect(new Set(before).size).toBe(4);
  expect(listKeys(['b', 'a'])).toEqual([before[2], before[0]]);
});
