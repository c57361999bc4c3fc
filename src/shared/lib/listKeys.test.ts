import { listKeys } from './listKeys';

test('duplicates in a list get different keys, and remaining entries keep theirs', () => {
  const before = listKeys(['a', 'a', 'b', 'a']);
  expect(new Set(before).size).toBe(4);
  expect(listKeys(['b', 'a'])).toEqual([before[2], before[0]]);
});
