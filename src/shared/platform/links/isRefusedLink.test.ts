import { isRefusedLink } from './isRefusedLink';

test.each([
  ['javascript:alert(1)', true],
  [' JavaScript:alert(1)', true],
  ['java\nscript:alert(1)', true],
  ['\u0001vbscript:x', true],
  ['file:///etc/hosts', true],
  ['content://media/1', true],
  ['https://orvane.example/?next=javascript:x', false],
  ['orvane://casino/slots', false],
  ['tel:+254700000000', false],
])('%j refused: %s', (url, refused) => {
  expect(isRefusedLink(url)).toBe(refused);
});
