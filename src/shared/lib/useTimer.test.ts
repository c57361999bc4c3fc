import { seam } from '@test/seam';
import { act, renderHook } from '@testing-library/react-native';
import { timeFormatter, useTimer } from './useTimer';

beforeEach(() => jest.useFakeTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function start(seconds: number) {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useTimer(seconds, undefined, onEnd));
  return { onEnd, left: () => result.current.counter, reset: () => act(() => result.current.resetTimer()) };
}

test('it counts down to its end, and again after a reset', () => {
  const { onEnd, left, reset } = start(3);
  wait(2000);
  expect(left()).toBe(1);
  wait(5000);
  expect(left()).toBe(0);
  expect(onEnd).toHaveBeenCalledTimes(1);
  reset();
  expect(left()).toBe(3);
  wait(3000);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test.each([
  [100_000, 80],
  [179_500, 1],
  [179_600, 0],
  [200_000, 0],
])('after %d ms in the background %d seconds are left', (away, expected) => {
  const { onEnd, left } = start(180);
  act(() => seam.setAppState('background'));
  wait(away);
  expect(left()).toBe(180);
  act(() => seam.setAppState('active'));
  expect(left()).toBe(expected);
  expect(onEnd).toHaveBeenCalledTimes(expected === 0 ? 1 : 0);
  wait(1000);
  expect(left()).toBe(Math.max(0, expected - 1));
});

test.each([
  [180, '3:00'],
  [5, '0:05'],
  [3725, '2:05'],
  [3600, '0:00'],
])('%d seconds read %s', (seconds, text) => expect(timeFormatter(seconds)).toBe(text));
