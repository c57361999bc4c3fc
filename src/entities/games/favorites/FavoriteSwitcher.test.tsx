import { serverWrapper, settle } from '@test/server';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { FavoriteSwitcher } from '..';

let favorites: number[];
const server = { getFavoritesv2: jest.fn(() => ({ favorites })), toggleFavoritesv2: jest.fn() };
const isOn = () => screen.queryByLabelText('Delete from favorites') !== null;
const press = () => fireEvent.press(screen.getByTestId('favorites.switcher'));

async function draw(gameId?: number) {
  render(<FavoriteSwitcher gameId={gameId} />, { wrapper: serverWrapper('federated', server) });
  await settle();
}

beforeEach(() => {
  jest.clearAllMocks();
  favorites = [7];
  useAuth.setState({ isAuth: true });
  server.toggleFavoritesv2.mockImplementation(({ gameId }) => {
    favorites = favorites.includes(gameId) ? favorites.filter((id) => id !== gameId) : [...favorites, gameId];
    return {};
  });
});

test('a press shows at once and reaches the server', async () => {
  await draw(7);
  expect(isOn()).toBe(true);
  press();
  expect(isOn()).toBe(false);
  await settle();
  expect([isOn(), favorites]).toEqual([false, []]);
});

test('a change that the server refuses is undone', async () => {
  server.toggleFavoritesv2.mockImplementation(() => {
    throw new Error('no');
  });
  await draw(8);
  press();
  expect(isOn()).toBe(true);
  await settle();
  expect(isOn()).toBe(false);
});

test('a change that the server accepted stays although its answer got lost', async () => {
  server.toggleFavoritesv2.mockImplementation(({ gameId }) => {
    favorites = [...favorites, gameId];
    throw new Error('lost');
  });
  await draw(8);
  press();
  await settle();
  expect(isOn()).toBe(true);
});

test('a press before the list is known does not take a favourite away', async () => {
  render(<FavoriteSwitcher gameId={7} />, { wrapper: serverWrapper('federated', server) });
  press();
  await settle();
  expect([isOn(), favorites]).toEqual([true, [7]]);
});

test('a game without a number, and a visitor, send no request', async () => {
  useAuth.setState({ isAuth: false });
  await draw();
  press();
  await settle();
  expect([
    isOn(),
    server.getFavoritesv2.mock.calls.length,
    server.toggleFavoritesv2.mock.calls.length,
  ]).toEqual([false, 0, 0]);
});
