import { handleNetworkLogsDebugTap } from './debugTrigger';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.runAllTimers());

/** L and M are taps on the logo and the menu tab, a digit is a pause of so many seconds. */
test.each([
  ['LLLLLMMMMM', 1],
  ['LLLLLMMMMMMMMMM', 1],
  ['LLLLLMMMMMLLLLLMMMMM', 2],
  ['LLLLMLMMMMM', 0],
  ['LLLLLMLMMMMM', 0],
  ['LLLLLLLMMMMM', 0],
  ['LLLLLLLLLLMMMMM', 1],
  ['LLLLL4MMMMM', 1],
  ['L3LLLLMMMM2M', 0],
  ['LLLLL4LLLLL4MMMMM', 1],
])('after %s the log has opened %i times', (taps, times) => {
  const open = jest.fn();
  for (const tap of taps) {
    if (tap === 'L' || tap === 'M') {
      const opened = open.mock.calls.length;
      const hasFired = handleNetworkLogsDebugTap(tap === 'L' ? 'logo' : 'menu', open);
      expect(hasFired).toBe(open.mock.calls.length > opened);
    } else jest.advanceTimersByTime(Number(tap) * 1_000);
  }
  expect(open).toHaveBeenCalledTimes(times);
});
