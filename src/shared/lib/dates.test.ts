import { dateStringToFormatDate, dateStringToFormatTime, formatCalendarDay } from './dates';

// The instant is written with the machine's own offset, so that the expected local time holds in every zone.
const offset = -new Date(2025, 2, 7).getTimezoneOffset();
const zone = `${offset < 0 ? '-' : '+'}${new Date(Math.abs(offset) * 60_000).toISOString().slice(11, 16)}`;
const instant = `2025-03-07T17:05:09${zone}`;

test.each([
  [instant, undefined, '07.03.2025'],
  [instant, { withoutYear: true }, '07.03'],
  [instant, { withTime: true }, '07.03.2025 17:05'],
  ['1990-01-31', undefined, '31.01.1990'],
  ['', undefined, null],
  [undefined, undefined, null],
  ['2025-02-30', undefined, null],
  ['soon', { withTime: true }, null],
])('the date of %s with %j is %s', (text, options, expected) => {
  expect(dateStringToFormatDate(text, options)).toBe(expected);
});

test.each([
  [instant, undefined, '17:05:09'],
  [instant, { withSeconds: undefined }, '17:05:09'],
  [instant, { withSeconds: false }, '17:05'],
  ['soon', undefined, null],
])('the time of %s with %j is %s', (text, options, expected) => {
  expect(dateStringToFormatTime(text, options)).toBe(expected);
});

test.each(['1991-04-17', '1991-04-17T00:00:00Z', '1991-04-17T00:00:00.000Z', '1991-04-17T00:00:00+00:00'])(
  'the calendar day %s is the same everywhere',
  (text) => expect(formatCalendarDay(text)).toBe('17.04.1991'),
);
