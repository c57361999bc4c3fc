import { recaptchaConfigOf, siteOriginOf } from './RecaptchaWrapper';

test.each([
  ['enabled', 'enabled'],
  ['observe', 'observe'],
  ['ENABLED', 'off'],
  [undefined, 'off'],
])('the attestation mode "%s" counts as "%s"', (mode, expected) => {
  expect(recaptchaConfigOf(null, mode)).toEqual({ enabled: false, siteKey: null, appCheckMode: expected });
});

test.each([
  ['https://api-v2.site.example:8443/graphql', 'https://site.example'],
  ['https://graph.site.example/graphql', 'https://graph.site.example'],
  ['', 'https://fallback.example'],
])('the site behind "%s" is %s', (endpoint, origin) => {
  expect(siteOriginOf(endpoint, 'https://fallback.example')).toBe(origin);
});
