import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { useAuth } from '@/entities/session';
import { MainStackRoutes } from '@/navigation/routes';
import { askAgain } from '@/shared/lib/askAgain';
import { PlayScreen } from '..';

const sandbox = serveFromSandbox();

const Other = (name: string) => () => <View testID={name} />;
const open = (params: object) =>
  renderScreen(
    {
      [MainStackRoutes.Play]: PlayScreen,
      [MainStackRoutes.TabBar]: Other('tabs'),
      [MainStackRoutes.Deposit]: Other('deposit'),
    },
    { params },
  );
const page = () => screen.findByTestId('playScreen.webview');
const launches = () => sandbox.sentOf('getGameLaunch');

/** One that is launched without an aggregator's own operation. */
const SLUG = 'hen-house-holdem';
const PLAYER = 'player@demo.test';

test('a game known by its slug plays, and leads to the application’s own deposit and games', async () => {
  await sandbox.signIn();
  await open({ slug: SLUG });
  const { source, shouldLoad } = (await page()).props;
  expect(source.uri).toMatch(/\/play\/hen-house-holdem\?.*seat=/);
  expect(launches()).toMatchObject([{ input: { gameCode: SLUG, mode: false, currency: 'INR' } }]);

  const asks: [string, boolean][] = [
    [`${source.uri}&lobby=https://site.example/games`, true],
    ['https://ads.example/deposit', false],
    ['tel:+1', true],
  ];
  expect(asks.map(([url, isTopFrame]) => shouldLoad(url, isTopFrame))).toEqual([true, true, false]);
  // Nobody has pressed anything yet.
  expect(seam.state.openedUrls).toEqual([]);
  fireEvent(await page(), 'touchEnd');
  for (const url of ['tel:+1', 'intent://x#Intent;end']) shouldLoad(url, true);
  expect(shouldLoad('tel:+2', false)).toBe(false);
  expect(seam.state.openedUrls).toEqual(['tel:+1']);
  act(() => void expect(shouldLoad('https://site.example/deposit', true)).toBe(false));
  expect(await screen.findByTestId('deposit')).toBeTruthy();
});

test('a launch that fails can be tried again, and a page that does not come is launched anew', async () => {
  await sandbox.signIn();
  sandbox.setSituation('fails:getGameLaunch');
  await open({ slug: SLUG });
  const retry = await screen.findByTestId('playScreen.error.retry');
  sandbox.setSituation('');
  await act(async () => askAgain());
  expect(launches()).toHaveLength(1);
  fireEvent.press(retry);
  const first = (await page()).props.source.uri;

  fireEvent(await page(), 'loadError');
  fireEvent.press(await screen.findByTestId('playScreen.error.retry'));
  expect((await page()).props.source.uri).not.toBe(first);
});

test('a game that the server does not know is never launched', async () => {
  await open({ slug: 'no-such-game' });
  expect(await screen.findByText('Game not found')).toBeTruthy();
  expect(launches()).toEqual([]);
});

test('a visitor’s demo plays on when he signs in; a page for money goes with its player', async () => {
  await open({ slug: SLUG, demo: true });
  const demo = (await page()).props.source.uri;
  expect(demo).not.toContain('seat=');
  await act(() => sandbox.signIn());
  expect((await page()).props.source.uri).toBe(demo);
  await screen.unmountAsync();

  await open({ slug: SLUG });
  const before = sandbox.balanceOf(PLAYER);
  await sandbox.playRound((await page()).props.source);
  const after = sandbox.balanceOf(PLAYER);
  expect(after).not.toBe(before);
  await act(() => useAuth.getState().logout());
  await waitFor(() => expect(screen.queryByTestId('playScreen.webview')).toBeNull());
  await act(() => sandbox.signIn('new@demo.test'));
  await goTo(MainStackRoutes.Play, { slug: SLUG });
  // The next player has no money and must not play with somebody else's.
  expect(await sandbox.playRound((await page()).props.source)).toEqual({ error: 'balance' });
  expect(sandbox.balanceOf(PLAYER)).toBe(after);
});

test.each([
  [SLUG, '', true],
  ['axe-and-ember', '', true],
  ['axe-and-ember', 'launch-html', true],
  // Its launch has no demo mode: it would play for money.
  ['neon-nova-9', '', false],
])('a demo of %s %s moves no money; for players it is there: %s', async (slug, situation, isForPlayers) => {
  sandbox.setCountry('KE');
  sandbox.setSituation(situation);
  await open({ slug, demo: true });
  expect(await sandbox.playRound((await page()).props.source)).toHaveProperty('win');
  await screen.unmountAsync();

  await sandbox.signIn();
  const before = sandbox.balanceOf(PLAYER);
  await open({ slug, demo: true });
  if (isForPlayers) await sandbox.playRound((await page()).props.source);
  else expect(await screen.findByTestId('playScreen.error')).toBeTruthy();
  expect(before).toBeGreaterThan(0);
  expect(sandbox.balanceOf(PLAYER)).toBe(before);
});
