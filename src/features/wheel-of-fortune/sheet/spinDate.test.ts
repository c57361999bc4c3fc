import { formatSpinDate } from './spinDate';

// Noon where the test runs: the same day everywhere.
const spunAt = new Date(2027, 0, 2, 12).toISOString();

test.each([
  ['en-GB', '2 Jan'],
  ['sr-RS', '2. jan'],
  ['sr-Cyrl-RS', '2. jan'],
  ['not a language', 'Sat Jan 02 2027'],
])('a spin of 2 January reads in %s', (language, text) => {
  expect(formatSpinDate(spunAt, language)).toBe(text);
});
