import { getFirstMeaningfulPathSegment, parseEmailVerificationLinkingPath } from './linkPaths';

test.each([
  ['HTTPS://SITE.EXAMPLE/Casino/slots', 'casino'],
  ['https://site.example', 'home'],
  ['https://site.example?exchange', 'home'],
  ['https://exchange', 'home'],
  ['orvane://', 'home'],
  ['Orvane:// //exchange/x', 'exchange'],
  [' promo#top ', 'promo'],
  ['/', 'home'],
  ['   ', undefined],
  [null, undefined],
])('the link %j leads to %s', (link, segment) => {
  expect(getFirstMeaningfulPathSegment(link)).toBe(segment);
});

test.each([
  ['profile/verify-email?token=a%2Fb', 'a/b'],
  ['/menu/profile/verify-email/?verify-email=a', 'a'],
  ['profile/verify-email?token=&verify-email=a', undefined],
  ['home?verify-email=a&from=mail', 'a'],
  ['?verify-email=a', 'a'],
  ['home?token=a', undefined],
  ['promo?verify-email=a', undefined],
])('the path %s confirms an address with the token %s', (path, token) => {
  expect(parseEmailVerificationLinkingPath(path)?.token).toBe(token);
});
