import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { SportScreen } from '.';
import { isFromSportsbook, toRoutePath } from './sportPath';

const sandbox = serveFromSandbox();

test.each([
  ['/sport/EN/live/a-77', '/EN/live/a-77'],
  ['/sport', '/sport'],
  [undefined, '/sport'],
  ['/bet-history', '/bet-history'],
  ['/sports-news', '/sports-news'],
  ['https://evil.example/', '/sport'],
  ['javascript:alert(1)', '/sport'],
  ['//evil.example', '/sport'],
  ['/\\evil.example', '/sport'],
  ['/\t/evil.example', '/sport'],
  [{ length: 3 }, '/sport'],
])('%j is the place %s', (url, path) => expect(toRoutePath(url)).toBe(path));

test('only messages of the sportsbook’s pages count', () => {
  const isFrom = (url: string) => isFromSportsbook(url, 'https://book.example/session');
  expect(['https://book.example/a', 'about:blank'].filter(isFrom)).toHaveLength(2);
  expect(['https://book.example.evil.example/', 'null', 'data:text/html,'].filter(isFrom)).toEqual([]);
});

let openSport: (params: object) => void;
function Sport({ navigation }: { navigation?: { navigate: (name: string, params: object) => void } }) {
  openSport = (params) => act(() => navigation?.navigate(TabBarRoutes.Sport, params));
  return <SportScreen />;
}
const open = (params?: object) =>
  renderScreen(
    { [TabBarRoutes.Sport]: Sport, [MainStackRoutes.Auth]: () => <View testID="auth" /> },
    { params },
  );

const page = () => screen.findByTestId('sport-screen.webview');
const tell = async (message: object) =>
  fireEvent(await page(), 'message', { data: JSON.stringify(message), url: (await page()).props.source.uri });
const places = () =>
  seam.state.webPageCalls.flatMap(
    (script) => /"command":"redirect","payload":\{"url":"([^"]*)"/.exec(script)?.[1] ?? [],
  );

test('each tap opens its event, also the same one again; the tab leads to the start', async () => {
  await open({ url: '/sport/EN/a-1' });
  await page();
  expect(places()).toEqual([]);
  await act(async () => fireEvent(await page(), 'loadEnd'));
  openSport({ url: '/sport/EN/a-1' });
  openSport({ url: undefined });
  openSport({ url: undefined });
  expect(places()).toEqual(['/EN/a-1', '/EN/a-1', '/sport']);
});

test('a page that has lost its session gets a new one, and never loads its old address again', async () => {
  await sandbox.signIn();
  await open();
  const first = (await page()).props.source.uri;
  await tell({ action: 'sign_in' });
  expect(screen.queryByTestId('sport-screen.webview')).toBeNull();
  const second = (await page()).props.source.uri;
  expect(second).not.toBe(first);

  sandbox.answer({ GetSportsbookSession: { data: { getSportsbookSession: null } } });
  await tell({ action: 'session_expired' });
  const retry = await screen.findByTestId('errorScreen.tryAgain.button');
  sandbox.answer({});
  fireEvent.press(retry);
  await waitFor(async () => expect([first, second]).not.toContain((await page()).props.source.uri));
});

test('a page that refuses every new session is not reloaded endlessly', async () => {
  await sandbox.signIn();
  await open();
  await tell({ action: 'session_expired' });
  await tell({ action: 'session_expired' });
  expect(await screen.findByTestId('errorScreen.tryAgain.button')).toBeTruthy();
  expect(sandbox.sentOf('GetSportsbookSession')).toHaveLength(2);
});

test('a visitor is sent to the sign-in; unknown messages are ignored', async () => {
  await open();
  await tell({ action: 'unheard-of' });
  await act(async () => fireEvent(await page(), 'message', { data: 'no JSON', url: 'about:blank' }));
  expect(seam.state.reports).toHaveLength(1);
  await tell({ action: 'sign_up' });
  expect(await screen.findByTestId('auth')).toBeTruthy();
});
