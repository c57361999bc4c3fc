import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { settle } from '@test/server';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { fetchFresh } from '@/shared/api';
import { FavoriteSwitcher } from '..';
import { FavoritesDocument } from '../api/favorites.federated';

const sandbox = serveFromSandbox();
const isOn = () => screen.queryByLabelText('Delete from favorites') !== null;
const press = () => fireEvent.press(screen.getByTestId('favorites.switcher'));
const readList = async () => (await fetchFresh(FavoritesDocument))?.getFavoritesv2?.favorites ?? [];

/** The heart and the server agree. */
const expectBoth = (gameId: number, isFavorite: boolean) =>
  waitFor(async () => {
    const isListed = (await readList()).includes(gameId);
    expect({ isOn: isOn(), isListed }).toEqual({ isOn: isFavorite, isListed: isFavorite });
  });

const NEW_GAME = 10_001;

afterEach(() => act(() => useAuth.getState().logout()));

async function draw(gameId?: number) {
  render(<FavoriteSwitcher gameId={gameId} />, { wrapper: ServerProviders });
  await settle();
}

test('a press shows at once and reaches the server', async () => {
  await sandbox.signIn();
  const [gameId = 0] = await readList();
  await draw(gameId);
  await waitFor(() => expect(isOn()).toBe(true));
  press();
  expect(isOn()).toBe(false);
  await expectBoth(gameId, false);
});

test('a change that the server refuses is undone', async () => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  sandbox.setSituation('refused:ToggleFavorite=pam.errors.user_blocked');
  press();
  expect(isOn()).toBe(true);
  await expectBoth(NEW_GAME, false);
});

test.each([
  ['lost:ToggleFavorite', 1],
  ['lost:ToggleFavorite=2', 1],
  ['lost:ToggleFavorite=2', 2],
  ['late:ToggleFavorite=1', 2],
])('with %s and %i presses the heart ends as the server has it', async (situation, presses) => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  sandbox.setSituation(situation);
  for (let count = 1; count <= presses; count++) {
    press();
    expect(isOn()).toBe(count % 2 === 1);
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  }
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(presses));
  await expectBoth(NEW_GAME, presses % 2 === 1);
});

test('a player who leaves the game at once keeps his change', async () => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  press();
  screen.unmount();
  await draw(NEW_GAME);
  expect(isOn()).toBe(true);
  await expectBoth(NEW_GAME, true);
});

test('a player whose list is null gets his first favourite', async () => {
  await sandbox.signIn();
  sandbox.answer({ Favorites: { data: { getFavoritesv2: { __typename: 'Favorites', favorites: null } } } });
  await draw(NEW_GAME);
  press();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(1));
  sandbox.answer({});
  await expectBoth(NEW_GAME, true);
});

test('a press before the list is known does not take a favourite away', async () => {
  await sandbox.signIn();
  const [gameId = 0] = await readList();
  sandbox.setSituation('slow:Favorites=1');
  await draw(gameId);
  press();
  await expectBoth(gameId, true);
});

test('a press reaches a server that takes twenty seconds for its list', async () => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  const list = { data: { getFavoritesv2: { __typename: 'Favorites', favorites: [] } } };
  sandbox.answer({ Favorites: new Promise((resolve) => setTimeout(() => resolve(list), 20_000)) });
  press();
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  jest.useRealTimers();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(1));
  sandbox.answer({});
  await expectBoth(NEW_GAME, true);
});

test('nobody asks for the list of a player who has signed out', async () => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  sandbox.setSituation('lost:ToggleFavorite=60');
  press();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(1));
  await act(() => useAuth.getState().logout());
  const asked = sandbox.sentOf('Favorites').length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 1_500)));
  expect(sandbox.sentOf('Favorites')).toHaveLength(asked);
});

test('while the list fails, each change reaches the server with few requests, and stays on screen', async () => {
  await sandbox.signIn();
  const [gameId = 0] = await readList();
  await draw(gameId);
  await waitFor(() => expect(isOn()).toBe(true));
  sandbox.setSituation('fails:Favorites');
  const asked = sandbox.sentOf('Favorites').length;
  press();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(1), { timeout: 10_000 });
  expect(sandbox.sentOf('Favorites').length - asked).toBeLessThan(5);
  // The list on screen is older than the change.
  await act(() => new Promise((resolve) => setTimeout(resolve, 6_000)));
  expect(isOn()).toBe(false);
  press();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(2), { timeout: 10_000 });
  sandbox.setSituation('');
  await expectBoth(gameId, true);
});

test('a change that the server fails to save costs few requests', async () => {
  await sandbox.signIn();
  await draw(NEW_GAME);
  sandbox.setSituation('fails:ToggleFavorite');
  press();
  await waitFor(() => expect(sandbox.sentOf('ToggleFavorite')).toHaveLength(1));
  const asked = sandbox.sentOf('Favorites').length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 1_800)));
  expect(sandbox.sentOf('Favorites').length - asked).toBeLessThan(3);
});

test('a game without a number, and a visitor, send no request', async () => {
  await draw();
  press();
  await settle();
  expect(isOn()).toBe(false);
  expect([...sandbox.sentOf('Favorites'), ...sandbox.sentOf('ToggleFavorite')]).toEqual([]);
});
