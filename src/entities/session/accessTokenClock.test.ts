import { accessToken } from '@test/accessToken';
import { isAccessTokenExpiring, measureServerClock, monotonicNow } from './accessTokenClock';

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());

test.each([
  [119, 0, true],
  [121, 0, false],
  [119, -5 * MINUTE, true],
  [121, 5 * MINUTE, false],
])('a stored token with %i s left, by a clock that is %i ms ahead: expiring %s', (life, ahead, expected) => {
  const token = accessToken(life);
  jest.setSystemTime(Date.now() + ahead);
  if (ahead) measureServerClock(token);
  expect(isAccessTokenExpiring(token, undefined)).toBe(expected);
});

test.each(['text', accessToken(0, { exp: undefined })])('%s never expires by itself', (token) => {
  expect(isAccessTokenExpiring(token, undefined)).toBe(false);
});

test('a token that was just issued is valid for a minute, whatever its claims say', () => {
  const adoptedAt = monotonicNow();
  const token = accessToken(-10);
  jest.advanceTimersByTime(MINUTE - 1);
  expect(isAccessTokenExpiring(token, adoptedAt)).toBe(false);
  jest.advanceTimersByTime(1);
  expect(isAccessTokenExpiring(token, adoptedAt)).toBe(true);
});
