import { formatSpinDate } from './spinDate';

test.each([
  ['en-GB', '2 Jan'],
  ['sr-RS', '2. jan'],
  ['sr-Cyrl-RS', '2. jan'],
  ['not a language', 'Sat Jan 02 2027'],
])('a spin of 2 January reads in %s', (language, text) => {
  expect(formatSpinDate('2027-01-02T12:00:00Z', language)).toBe(text);
});
