import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { seam } from '@test/seam';
import { render, waitFor } from '@testing-library/react-native';
import { AppConfig } from '@/shared/config';
import { RecaptchaWrapper, recaptchaConfigOf } from './RecaptchaWrapper';

const sandbox = serveFromSandbox();

test.each([
  ['enabled', 'enabled'],
  ['observe', 'observe'],
  ['ENABLED', 'off'],
  [undefined, 'off'],
])('the attestation mode "%s" counts as "%s"', (mode, expected) => {
  expect(recaptchaConfigOf(null, mode)).toEqual({ enabled: false, siteKey: null, appCheckMode: expected });
});

test('a build without the script of a bot check that the server asks for reports that once', async () => {
  sandbox.setSituation('bot-check');
  jest.replaceProperty(AppConfig, 'RECAPTCHA_SCRIPT_URL', '');
  for (const _start of ['first', 'after maintenance']) {
    const { unmount } = render(<RecaptchaWrapper>{null}</RecaptchaWrapper>, { wrapper: ServerProviders });
    await waitFor(() => expect(seam.state.reports).toHaveLength(1));
    unmount();
  }
  expect(String(seam.state.reports[0]?.error)).toContain('RECAPTCHA_SCRIPT_URL');
});
