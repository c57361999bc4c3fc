import { seam } from '@test/seam';
import type { RecaptchaHandle } from './hiddenPage';
import { createTokenDesk } from './tokenDesk';
import type { RecaptchaConfig } from './types';

const ON: RecaptchaConfig = { enabled: true, siteKey: 'key', appCheckMode: 'observe' };

beforeEach(() => jest.useFakeTimers());

const page = (getToken: RecaptchaHandle['getToken']) => ({
  getToken: jest.fn(getToken),
  isReady: () => true,
  isLoading: jest.fn(() => false),
  reset: jest.fn(async () => {}),
});

const openDesk = (
  config?: RecaptchaConfig,
  loadConfig: () => Promise<RecaptchaConfig | undefined> = async () => undefined,
) => createTokenDesk({ config, loadConfig });

test.each<[string, RecaptchaConfig | undefined, string | RegExp, string, number]>([
  ['switched off', { ...ON, enabled: false }, '', 'observe', 0],
  ['without a site key', { ...ON, siteKey: '' }, '', 'observe', 1],
  ['without any configuration', undefined, /App config is unavailable/, 'enabled', 0],
])('a bot check %s', async (_, config, token, mode, reports) => {
  const { operations } = openDesk(config);
  const asked = operations.executeRecaptcha('login_otp');
  await (typeof token === 'string'
    ? expect(asked).resolves.toBe(token)
    : expect(asked).rejects.toThrow(token));
  await expect(operations.resolveAppCheckMode()).resolves.toBe(mode);
  expect(seam.state.reports).toHaveLength(reports);
});

test('the page is mounted from the first request to the last answer, and requests run one at a time', async () => {
  const { state, operations, attach } = openDesk(ON);
  const answers: ((token: string) => void)[] = [];
  const mounted = page(() => new Promise((resolve) => answers.push(resolve)));
  const first = operations.executeRecaptcha('login_otp');
  const second = operations.executeRecaptcha('contact_otp');
  expect(state.getState().retained).toBe(2);
  attach(mounted);
  await jest.advanceTimersByTimeAsync(0);
  expect(mounted.getToken.mock.calls).toEqual([['login_otp']]);

  answers[0]?.('one');
  await expect(first).resolves.toBe('one');
  answers[1]?.('two');
  await expect(second).resolves.toBe('two');
  expect(state.getState().retained).toBe(0);
});

test('a failed token is requested once more on a new page; a second failure is reported', async () => {
  const { operations, attach } = openDesk(ON);
  const flaky = page(jest.fn().mockRejectedValueOnce(new Error('late')).mockResolvedValue('token'));
  attach(flaky);
  await expect(operations.executeRecaptcha('login_otp')).resolves.toBe('token');
  expect(flaky.reset).toHaveBeenCalledTimes(1);
  expect(seam.state.breadcrumbs).toEqual([expect.objectContaining({ category: 'recaptcha' })]);
  expect(seam.state.reports).toEqual([]);

  attach(page(async () => Promise.reject(new Error('broken'))));
  await expect(operations.executeRecaptcha('login_otp')).rejects.toThrow('broken');
  expect(seam.state.reports).toEqual([
    { error: new Error('broken'), context: { tags: { recaptchaAction: 'login_otp' } } },
  ]);
});

test('a page that is still loading is neither loaded again nor closed: the next attempts wait for it', async () => {
  const { state, operations, attach } = openDesk(ON);
  const getToken = jest.fn().mockRejectedValue(new Error('not yet'));
  const slow = page(getToken);
  slow.isLoading.mockReturnValue(true);
  attach(slow);
  await expect(operations.executeRecaptcha('login_otp')).rejects.toThrow('not yet');
  expect(getToken).toHaveBeenCalledTimes(2);
  expect(state.getState().retained).toBe(1);

  slow.isLoading.mockReturnValue(false);
  getToken.mockResolvedValue('token');
  await expect(operations.executeRecaptcha('login_otp')).resolves.toBe('token');
  expect(slow.reset).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(state.getState().retained).toBe(0);
});

test.each<[string, (desk: ReturnType<typeof openDesk>) => void, RegExp]>([
  ['that never comes', () => jest.advanceTimersByTime(10_000), /did not mount in time/],
  ['whose provider goes away', (desk) => desk.close(), /provider unmounted/i],
])('a page %s fails the request, and the next one is served', async (_, happen, message) => {
  const desk = openDesk(ON);
  const asked = expect(desk.operations.executeRecaptcha('login_otp')).rejects.toThrow(message);
  await jest.advanceTimersByTimeAsync(0);
  happen(desk);
  await asked;
  desk.attach(page(async () => 'token'));
  await expect(desk.operations.executeRecaptcha('login_otp')).resolves.toBe('token');
});

test('callers without a configuration share one load; a configuration from the parent wins', async () => {
  const loadConfig = jest.fn(async () => ON);
  const { state, operations, configure } = openDesk(undefined, loadConfig);
  await expect(
    Promise.all([operations.resolveAppCheckMode(), operations.resolveAppCheckMode()]),
  ).resolves.toEqual(['observe', 'observe']);
  expect(loadConfig).toHaveBeenCalledTimes(1);
  expect(state.getState().loadedConfig).toBe(ON);
  configure({ config: { ...ON, appCheckMode: 'off' }, loadConfig });
  await expect(operations.resolveAppCheckMode()).resolves.toBe('off');
});
