import { getHigherVersion, isVersionUpToDate, selectAppUpdate } from './versions';

test.each([
  ['2.0.0', '10.0.0', false],
  ['1.10.0', '1.9.0', true],
  ['1.2.3', '1.2.3', true],
  ['2.0.0', '1.9.9', true],
  ['1.2.3', '1.02.4', false],
])('%s against the minimum %s is up to date: %s', (current, minimum, expected) => {
  expect(isVersionUpToDate(current, minimum)).toBe(expected);
});

test.each(['1.2', '1.2.3-beta', '1.2.3.4', ''])('"%s" is no version', (version) => {
  expect(() => isVersionUpToDate('1.2.3', version)).toThrow('Invalid version format. Expected: X.Y.Z');
});

test.each([
  ['12', '9', '12'],
  [undefined, '9', '9'],
  ['x', -3, undefined],
  [0, Number.POSITIVE_INFINITY, undefined],
])('of the builds %s and %s the higher is %s', (one, other, expected) => {
  expect(getHigherVersion(one, other)).toBe(expected);
});

test('an update is found by its application id, in any letter case', () => {
  const updates = [{ applicationId: '' }, { applicationId: ' COM.Orvane.Mobile ' }];
  expect(selectAppUpdate(updates, 'com.orvane.mobile')).toBe(updates[1]);
  expect(selectAppUpdate(updates, '')).toBeUndefined();
  expect(selectAppUpdate(null, 'com.orvane.mobile')).toBeUndefined();
});
