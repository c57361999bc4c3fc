import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { MainStackRoutes, TabBarRoutes, usePendingLaunchStore } from '@/navigation/routes';
import { ExchangeScreen } from '..';

const sandbox = serveFromSandbox();
const failure = (operation: string) => ({ [operation]: { data: null, errors: [{ message: 'down' }] } });

let config: ReturnType<typeof useAppConfig>;
function Exchange() {
  config = useAppConfig();
  return <ExchangeScreen />;
}
const Other = (name: string) => () => <View testID={name} />;
const open = () =>
  renderScreen({
    [TabBarRoutes.Exchange]: Exchange,
    [MainStackRoutes.Deposit]: Other('deposit'),
    [MainStackRoutes.Auth]: Other('auth'),
  });
const page = () => screen.findByTestId('exchangeScreen.webview');
const frameOf = (html: string) => /frame\.src = "([^"]+)"/.exec(html)?.[1];

test('the open exchange survives a configuration that fails to reload, and opens the application’s own deposit', async () => {
  await sandbox.signIn();
  await open();
  const { source } = (await page()).props;
  expect(frameOf(source.html)).toMatch(/\/play\/exchange\?.*seat=/);

  sandbox.answer(failure('GetAppConfig'));
  await act(() => config.refetch().catch(() => undefined));
  await waitFor(() => expect(config.error).toBeDefined());
  expect((await page()).props.source.html).toBe(source.html);

  const say = async (url: string) =>
    fireEvent(await page(), 'message', { data: JSON.stringify({ type: 'navigate', url }), url: '' });
  await say('https://site.example/deposits');
  expect(screen.queryByTestId('deposit')).toBeNull();
  await say('https://site.example/?deposit');
  expect(await screen.findByTestId('deposit')).toBeTruthy();
});

test('a failed launch can be retried, and a page whose process was lost is launched again', async () => {
  await sandbox.signIn();
  sandbox.answer({ launchPekaplayGame: { data: { launchPekaplayGame: 'javascript:alert(1)' } } });
  await open();
  const retry = await screen.findByTestId('errorScreen.tryAgain.button');
  sandbox.answer({});
  fireEvent.press(retry);
  const first = frameOf((await page()).props.source.html);
  await act(async () => fireEvent(await page(), 'processLost'));
  await waitFor(async () => expect(frameOf((await page()).props.source.html)).not.toBe(first));
});

test('a visitor signs in first and comes back to the exchange', async () => {
  await open();
  fireEvent.press(await screen.findByTestId('exchangeScreen.authGate.signUpButton'));
  expect(await screen.findByTestId('auth')).toBeTruthy();
  expect(usePendingLaunchStore.getState().pendingExchange).toBe(true);
  expect(sandbox.sentOf('GetExchangeGame')).toEqual([]);
});
