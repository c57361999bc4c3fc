import { modules, seam } from '@test/seam';

const PUSHED = { deeplink: 'orvane://promo' };

/** Each start reads its launch link once. */
const start = () => {
  jest.resetModules();
  return require('./launchLink') as typeof import('./launchLink');
};

test.each([
  ['the link of the system', 'orvane://casino', PUSHED, 'orvane://casino'],
  ['the pressed notification', null, PUSHED, 'orvane://promo'],
  ['a notification without a link', null, { deeplink: 5 }, undefined],
  ['nothing', null, null, undefined],
])('the application is started by %s', async (_, initialUrl, initialNotification, link) => {
  Object.assign(seam.state, { initialUrl, initialNotification });
  const { getLaunchLink, finishLaunchLinks } = start();
  expect(await getLaunchLink()).toBe(link);
  await finishLaunchLinks();
  expect(await getLaunchLink()).toBeUndefined();
});

test('a push service without an answer does not delay the start, and a failing one is reported', async () => {
  jest.useFakeTimers();
  modules.push.getInitialData = () => new Promise(() => {});
  const link = start().getLaunchLink();
  await jest.advanceTimersByTimeAsync(1_000);
  expect(await link).toBeUndefined();
  jest.useRealTimers();

  modules.push.getInitialData = () => Promise.reject(new Error('no service'));
  expect(await start().getLaunchLink()).toBeUndefined();
  expect(seam.state.reports).toHaveLength(1);
});
