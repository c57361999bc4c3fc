import { readFileSync } from 'node:fs';
import { deeplinkSchemeOf, defaultCurrencyOf, readBuildConfig } from './readBuildConfig';
import { APP_SETTINGS, PACKAGE_SETTINGS, PREBUILD_SETTINGS } from './settings';

test.each([
  ['true', undefined, true, false, 'KES', 'KES'],
  [undefined, 'true', false, true, 'NGN', '₦'],
  ['true', 'true', true, true, 'KES', 'KES'],
  ['TRUE', '1', false, false, 'INR', '₹'],
])('market flags %s and %s', (kenya, nigeria, isKenya, isNigeria, isoCode, symbol) => {
  const config = readBuildConfig({ IS_KENYA: kenya, IS_NIGERIA: nigeria }, true);
  expect([config.IS_KENYA, config.IS_NIGERIA]).toEqual([isKenya, isNigeria]);
  expect(defaultCurrencyOf(config)).toEqual({ isoCode, symbol });
});

test.each([
  ['PL', 'PLN'],
  ['RS', 'RSD'],
  ['AR', 'ARS'],
])('a build for %s pays in %s until the server says otherwise', (COUNTRY, isoCode) => {
  expect(defaultCurrencyOf(readBuildConfig({ COUNTRY }, true)).isoCode).toBe(isoCode);
});

test('a player’s phone is never sent to the sandbox, whatever setting is missing', () => {
  expect(JSON.stringify(readBuildConfig({}, false))).not.toContain('localhost');
  expect(readBuildConfig({}, true).APOLLO_URL).toContain('api.localhost');
});

test.each([
  ['', 'orvane'],
  ['draxa', 'draxa'],
  ['Draxa', 'orvane'],
  ['constructor', 'orvane'],
])('brand word "%s" has the link scheme %s', (theme, scheme) => {
  expect(deeplinkSchemeOf(theme)).toBe(scheme);
});

test('the README names every setting, and no other', () => {
  const sections = readFileSync('README.md', 'utf8').split('\n## ');
  const table = sections.find((section) => section.startsWith('Settings')) ?? '';
  const firstCells = table.match(/^\| `[^|]+/gm) ?? [];
  const named = firstCells.flatMap((cell) => cell.match(/\w+/g));
  const settings = [...Object.keys(APP_SETTINGS), ...PACKAGE_SETTINGS, ...PREBUILD_SETTINGS];
  expect(named.sort()).toEqual(settings.sort());
});
