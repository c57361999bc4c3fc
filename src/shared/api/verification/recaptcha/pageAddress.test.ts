import { isForeignAddress, isOwnAddress } from './pageAddress';

test.each([
  ['', false, false],
  ['about:blank', true, false],
  ['https://site.example', true, false],
  ['https://site.example/', true, false],
  ['https://site.example/deposit', false, false],
  ['https://site.example.evil.example/', false, true],
  ['http://site.example/', false, true],
  ['data:text/html,x', false, true],
  ['nonsense', false, true],
])('"%s": the page may go there %s, its messages are dropped %s', (url, mayLoad, isDropped) => {
  expect(isOwnAddress(url, 'https://site.example')).toBe(mayLoad);
  expect(isForeignAddress(url, 'https://site.example')).toBe(isDropped);
});
