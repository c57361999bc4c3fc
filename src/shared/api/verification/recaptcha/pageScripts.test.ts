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

test('a site key cannot change the address that contains it', () => {
  const page = recaptchaPage('https://captcha.example/api.js', '"><script>alert(1)</script>', false);
  expect(page.match(/<script/g)).toHaveLength(2);
});
