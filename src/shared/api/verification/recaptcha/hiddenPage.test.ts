import { createHiddenPage, PAGE_FAILURE } from './hiddenPage';

beforeEach(() => jest.useFakeTimers());

function openPage() {
  const run = jest.fn();
  const reload = jest.fn();
  const onError = jest.fn();
  const page = createHiddenPage({
    siteKey: 'key',
    action: 'submit',
    initializationTimeout: 10_000,
    tokenRequestTimeout: 5_000,
    onError,
  });
  page.start({ run, reload });
  const say = (type: string, fields?: object) => page.receive(JSON.stringify({ type, ...fields }));
  /** What happened to a request: its token, its error's text, or "open". */
  const ask = () => {
    const outcome = { value: 'open' };
    page.handle.getToken('login_otp').then(
      (token) => {
        outcome.value = token;
      },
      (error: Error) => {
        outcome.value = error.message;
      },
    );
    return outcome;
  };
  return { page, say, ask, run, reload, onError };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('a request waits for the page and gets the next token', async () => {
  const { say, ask, run } = openPage();
  const request = ask();
  await pass(7_000);
  expect(run).not.toHaveBeenCalled();
  say('READY');
  expect(run).toHaveBeenCalledTimes(1);
  say('VERIFY', { token: 'token' });
  await pass(0);
  expect(request.value).toBe('token');
});

type Opened = ReturnType<typeof openPage>;

test.each<[string, (opened: Opened) => void, string]>([
  ['script that does not load', ({ say }) => say('LOAD_ERROR', { error: 'x' }), PAGE_FAILURE.NETWORK_ERROR],
  ['page that does not load', ({ page }) => page.loadFailed(), PAGE_FAILURE.NETWORK_ERROR],
  ['wait that takes too long', () => jest.advanceTimersByTime(10_000), PAGE_FAILURE.INITIALIZATION_TIMEOUT],
  ['new load of the page', ({ page }) => page.loadStarted(), PAGE_FAILURE.NOT_READY],
  ['reset', ({ page }) => void page.handle.reset(), PAGE_FAILURE.NOT_READY],
  ['text that is no message', ({ page }) => page.receive('{'), 'Failed to parse reCAPTCHA response'],
])('a %s ends a waiting request at once', async (_, happen, text) => {
  const opened = openPage();
  const request = opened.ask();
  happen(opened);
  await pass(0);
  expect(request.value).toBe(text);
});

test.each<[string, (opened: Opened) => void, string, boolean]>([
  ['refusal of the check', ({ say }) => say('ERROR', { error: 'bad key' }), 'bad key', false],
  ['refusal without a reason', ({ say }) => say('ERROR'), PAGE_FAILURE.NETWORK_ERROR, false],
  ['empty token', ({ say }) => say('VERIFY', { token: '' }), PAGE_FAILURE.INVALID_TOKEN, false],
  ['late answer', () => jest.advanceTimersByTime(5_000), PAGE_FAILURE.TOKEN_REQUEST_TIMEOUT, true],
  ['reset', ({ page }) => void page.handle.reset(), PAGE_FAILURE.NOT_READY, false],
])('a %s ends an open request; the page is still ready: %3$s', async (_, happen, text, stillReady) => {
  const opened = openPage();
  opened.say('READY');
  const request = opened.ask();
  happen(opened);
  await pass(0);
  expect(request.value).toBe(text);
  expect(opened.page.handle.isReady()).toBe(stillReady);
});

test('a page that stays silent for a minute has failed', async () => {
  const { page, ask, onError } = openPage();
  await pass(59_999);
  expect([page.handle.isLoading(), onError.mock.calls]).toEqual([true, []]);
  await pass(1);
  const refused = ask();
  await pass(0);
  expect(refused.value).toBe(PAGE_FAILURE.NETWORK_ERROR);
});

test('a failed page rejects requests until it reports that it is ready after all', async () => {
  const { say, ask, run } = openPage();
  say('ERROR', { error: 'x' });
  const refused = ask();
  await pass(0);
  expect(refused.value).toBe(PAGE_FAILURE.NETWORK_ERROR);
  say('READY');
  ask();
  expect(run).toHaveBeenCalledTimes(1);
});

test('a reset resolves when the new page has loaded; if that stays silent, it is asked whether it is ready', async () => {
  const { page, say, run, reload } = openPage();
  const done = jest.fn();
  page.handle.reset().then(done);
  await pass(0);
  expect(reload).toHaveBeenCalledTimes(1);
  page.loadEnded();
  say('LOAD_ERROR');
  await pass(0);
  expect(done).not.toHaveBeenCalled();

  page.loadStarted();
  page.loadEnded();
  await pass(999);
  expect(done).toHaveBeenCalledTimes(1);
  expect(run).not.toHaveBeenCalled();
  await pass(1);
  expect(run).toHaveBeenCalledTimes(1);
});
