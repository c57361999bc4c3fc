import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { rootNavigationRef } from '@/navigation/routes';
import { WinnersPane, WinnersTable } from '.';

const server = serveFromSandbox();
const navigate = jest.spyOn(rootNavigationRef, 'navigate').mockImplementation();
const opened = () => navigate.mock.calls as unknown[][];

let leave = () => {};
const Elsewhere = () => null;
function Table() {
  const navigation = useNavigation();
  leave = () => navigation.dispatch(StackActions.push('Elsewhere'));
  const { updateInterval } = (useRoute().params ?? {}) as { updateInterval?: number };
  return <WinnersTable updateInterval={updateInterval} />;
}

beforeEach(() => {
  jest.spyOn(rootNavigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(console, 'error').mockImplementation();
  navigate.mockClear();
});

test.each([
  [undefined, undefined],
  [0, undefined],
  [3, 10],
  [45, 45],
])('a table with an interval of %s seconds sends %s to the server', async (updateInterval, told) => {
  await renderScreen({ Table }, { params: { updateInterval } });
  await screen.findAllByTestId('winners.table.row');
  expect(server.sentOf('WinnersTable')).toEqual([
    { mode: 'NOW_WIN', limit: 10, ...(told && { updateInterval: told }) },
  ]);
});

test('two quick presses open one game; one that cannot be looked up opens its page', async () => {
  await renderScreen({ Table });
  const rows = await screen.findAllByTestId('winners.table.row');
  act(() => useAuth.setState({ isAuth: true }));
  for (const row of rows.slice(0, 2)) fireEvent.press(row);
  await waitFor(() => expect(opened()).toHaveLength(1));
  const [asked] = server.sentOf('GetGamesForWinnersPane');
  expect(opened()[0]).toEqual(['Play', { game: expect.objectContaining(asked ?? {}) }]);

  server.setSituation('fails:GetGamesForWinnersPane');
  const other = rows.at(-1);
  if (other) fireEvent.press(other);
  await waitFor(() => expect(opened()).toHaveLength(2));
  expect(opened()[1]?.[1]).toMatchObject({ params: { screen: 'GameScreen', initial: false } });
});

test('a game that is found late does not open for a player who has left', async () => {
  await renderScreen({ Table, Elsewhere });
  const [row] = await screen.findAllByTestId('winners.table.row');
  if (row) fireEvent.press(row);
  act(() => leave());
  await waitFor(() => expect(server.sentOf('GetGamesForWinnersPane')).toHaveLength(1));
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 500))));
  expect(opened()).toHaveLength(0);
});

test('wins that failed to load can be retried', async () => {
  server.setSituation('fails:TopWinners');
  await renderScreen({ WinnersPane });
  const retry = await screen.findByTestId('winners.pane.failed.retry');
  server.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findByTestId('winners.pane')).toBeTruthy();
});
