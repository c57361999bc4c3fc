import { runInNewContext } from 'node:vm';
import { recaptchaPage, tokenRequest } from './pageScripts';

test.each(["player's", '"]}</script><script>alert(1)//', 'a\u2028b\u2029c', '\\'])(
  'the action %j reaches the bot check intact and stays a text',
  (action) => {
    const script = tokenRequest('key', action);
    expect(script).not.toMatch(/<|\u2028|\u2029/);

    const execute = jest.fn(async () => 'token');
    runInNewContext(script, { window: { grecaptcha: { execute } } });
    expect(execute).toHaveBeenCalledWith('key', { action });
  },
);

test.each<[string, object | undefined, string[]]>([
  ['loads at last', { ready: (tell: () => void) => tell(), execute: () => {} }, ['READY']],
  ['fails at last', undefined, ['LOAD_ERROR']],
  ['is another one', {}, ['LOAD_ERROR']],
])('a script that %s was waited for', async (_, grecaptcha, messages) => {
  jest.useFakeTimers();
  const [, script = ''] = /<script>([\s\S]*?)<\/script>/.exec(recaptchaPage('a.js', 'key', false)) ?? [];
  const sent: string[] = [];
  const page: Record<string, unknown> = {
    addEventListener: () => {},
    ReactNativeWebView: { postMessage: (text: string) => sent.push(JSON.parse(text).type) },
  };
  const run = (code: string) => runInNewContext(code, { window: page, setTimeout, setInterval, Date });
  run(script);
  jest.advanceTimersByTime(40_000);
  expect(sent).toEqual([]);
  page.grecaptcha = grecaptcha;
  run(grecaptcha ? 'window.captchaScriptLoaded()' : 'window.captchaScriptFailed()');
  jest.advanceTimersByTime(100);
  expect(sent).toEqual(messages);
});

test('a site key cannot change the address that contains it', () => {
  const page = recaptchaPage('https://captcha.example/api.js', '"><script>alert(1)</script>', false);
  expect(page.match(/<script/g)).toHaveLength(2);
});
