import { ContactMode } from '@/shared/api/federated';
import {
  getEnabledLoginTypes,
  getEnabledTypes,
  getModeForType,
  getRegistrationRedirectDelayMs,
  isDualContactMode,
  isPasswordRegistrationEnabled,
} from '.';

const registering = (...types: [type: string, contactMode: ContactMode | null][]) => ({
  registrationAvailableTypes: types.map(([type, contactMode]) => ({ type, contactMode })),
});

test('a market without a configuration offers nothing', () => {
  for (const nothing of [undefined, null, {}]) {
    expect(getEnabledTypes(nothing)).toEqual([]);
    expect(getEnabledLoginTypes(nothing)).toEqual([]);
    expect(getModeForType(nothing, 'password')).toBeUndefined();
    expect(isDualContactMode(nothing, 'password')).toBe(false);
    expect(isPasswordRegistrationEnabled(nothing)).toBe(false);
  }
});

test.each([
  [ContactMode.Email, 'email', false],
  [ContactMode.Phone, 'phone', false],
  [ContactMode.EmailOrPhone, 'auto', false],
  [ContactMode.EmailAndPhone, 'auto', true],
  [null, undefined, false],
])('%s: the field takes %s', (contactMode, mode, isDual) => {
  // The first entry of a type counts.
  const configuration = registering(['password', contactMode], ['password', ContactMode.Email]);
  expect(getModeForType(configuration, 'password')).toBe(mode);
  expect(isDualContactMode(configuration, 'password')).toBe(isDual);
  expect(getModeForType(configuration, 'otp')).toBeUndefined();
});

test('types keep the order of the server, and unknown ways to sign in are left out', () => {
  const configuration = {
    ...registering(['otp', ContactMode.Phone], ['other', null]),
    loginAvailableTypes: ['otp', 'passkey', 'password'],
  };
  expect(getEnabledTypes(configuration)).toEqual(['otp', 'other']);
  expect(getEnabledLoginTypes(configuration)).toEqual(['otp', 'password']);
  expect(isPasswordRegistrationEnabled(configuration)).toBe(false);
});

test('only whole seconds delay what follows a registration', () => {
  expect([5, 2.5, 0, -3, '5', undefined].map(getRegistrationRedirectDelayMs)).toEqual([5000, 0, 0, 0, 0, 0]);
});
