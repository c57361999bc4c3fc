import { clearSide, type DateRange, emptyRange, turn } from './dateRange';

const day = (date: number) => new Date(2025, 2, date, 12);
const now = day(10);
const days = ({ start, end }: DateRange) =>
  [start, end].map(({ date, isChosen }) => (isChosen ? date.getDate() : null));

test.each<[string, [side: keyof DateRange, date: number][], (number | null)[]]>([
  ['a start before today leaves the end open', [['start', 5]], [5, null]],
  ['a start after today takes the open end along', [['start', 12]], [12, 12]],
  ['an end before today takes the open start along', [['end', 9]], [9, 9]],
  ['today as the end leaves the start open', [['end', 10]], [null, 10]],
  [
    'an end before the start moves the start',
    [
      ['start', 5],
      ['end', 1],
    ],
    [1, 1],
  ],
  [
    'a range in order keeps both ends',
    [
      ['start', 5],
      ['end', 7],
    ],
    [5, 7],
  ],
])('%s', (_rule, turns, expected) => {
  expect(days(turns.reduce((range, [side, date]) => turn(range, side, day(date)), emptyRange(now)))).toEqual(
    expected,
  );
});

test('clearing the start clears the end, clearing the end keeps the start', () => {
  const range = turn(turn(emptyRange(now), 'start', day(5)), 'end', day(7));
  expect(days(clearSide(range, 'end', now))).toEqual([5, null]);
  expect(days(clearSide(range, 'start', now))).toEqual([null, null]);
});
