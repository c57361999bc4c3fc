import { recaptchaConfigOf } from './RecaptchaWrapper';

test.each([
  ['enabled', 'enabled'],
  ['observe', 'observe'],
  ['ENABLED', 'off'],
  [undefined, 'off'],
])('the attestation mode "%s" counts as "%s"', (mode, expected) => {
  expect(recaptchaConfigOf(null, mode)).toEqual({ enabled: false, siteKey: null, appCheckMode: expected });
});
