import { canShowOnMobileApp, canShowVerificationContent } from '.';

const banner = {
  enabled: true,
  displayOnMobileApp: true,
  text: 'Confirm who you are',
  buttonText: 'Confirm',
  mobileAppLink: '/profile/kyc',
};

test.each([
  ['complete', {}, true, true],
  ['switched off', { enabled: false }, false, false],
  ['for the site only', { displayOnMobileApp: false }, false, false],
  ['without a word for whom', { displayOnMobileApp: undefined }, false, false],
  ['of blanks', { text: ' ' }, true, false],
  ['without a link', { mobileAppLink: null }, true, false],
])('a pop-up that is %s', (_, change, asPopUp, asBanner) => {
  const content = { ...banner, ...change };
  expect([canShowOnMobileApp(content), canShowVerificationContent(content)]).toEqual([asPopUp, asBanner]);
});
