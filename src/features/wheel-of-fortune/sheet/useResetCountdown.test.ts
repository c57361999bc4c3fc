import { act, renderHook } from '@testing-library/react-native';
import { setServerTime } from '@/shared/session';
import { formatRemaining, useResetCountdown } from './useResetCountdown';

test.each([
  [3_725_000, '01:02:05'],
  [360_000_000, '100:00:00'],
  [999, '00:00:00'],
  [0, null],
  [Number.NaN, null],
])('%p milliseconds read %p', (milliseconds, text) => expect(formatRemaining(milliseconds)).toBe(text));

test('a countdown runs by the clock of the server and ends once; one that had ended before does not', async () => {
  const now = Date.UTC(2030, 0, 1);
  jest.useFakeTimers({ now: now + 7_200_000 });
  setServerTime(now);
  const onZero = jest.fn();
  const at = (seconds: number) => new Date(now + seconds * 1_000).toISOString();
  const { result, rerender } = renderHook((resetAt: string) => useResetCountdown(resetAt, onZero), {
    initialProps: at(2),
  });
  expect(result.current).toBe('00:00:02');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect([result.current, onZero.mock.calls.length]).toEqual([null, 1]);
  rerender(at(5));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect([result.current, onZero.mock.calls.length]).toEqual([null, 1]);
});
