import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GameSearchScreen } from './GameSearchScreen';
import { useSearchHistory } from './useSearchHistory';

const server = serveFromSandbox();
const field = () => screen.getByRole('searchbox');
const asked = () => server.sentOf('Games').map(({ name }) => name);
const history = () => useSearchHistory.getState().searchHistory;

test('one search for what was typed in one go; it finds games and providers, and is remembered', async () => {
  await renderScreen({ Search: GameSearchScreen });
  fireEvent.changeText(field(), 'pir');
  fireEvent.changeText(field(), '  pirate ');
  await waitFor(() => expect(asked()).toEqual(['pirate']));
  expect(await screen.findAllByTestId('game-card.the-honest-pirate')).not.toHaveLength(0);
  await waitFor(() => expect(history()).toEqual(['pirate']));

  fireEvent.changeText(field(), 'lumen');
  fireEvent.changeText(field(), ' ');
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(asked()).toEqual(['pirate']);

  fireEvent.changeText(field(), 'no game has this name');
  expect(await screen.findByText(/^Nothing found/)).toBeTruthy();
});

test('the recommendations are below all results, also those that are still loading', async () => {
  server.setSituation('large');
  await renderScreen({ Search: GameSearchScreen });
  const isRecommended = () => screen.queryByTestId('category-preview.popular.title') !== null;
  await waitFor(() => expect(isRecommended()).toBe(true));
  fireEvent.changeText(field(), 'pir');
  fireEvent.press(await screen.findByTestId('search-screen.results.show'));
  expect(isRecommended()).toBe(false);
  fireEvent.press(screen.getByTestId('search-screen.results.show'));
  expect(isRecommended()).toBe(true);
});

test('a failed search does not look like one without results', async () => {
  server.setSituation('fails:Games');
  jest.spyOn(console, 'error').mockImplementation();
  await renderScreen({ Search: GameSearchScreen });
  fireEvent.changeText(field(), 'pirate');
  const retry = await screen.findByTestId('search-screen.error.retry');
  expect(screen.queryByText(/^Nothing found/)).toBeNull();
  expect(history()).toEqual([]);
  server.setSituation('');
  fireEvent.press(retry);
  expect(await screen.findAllByTestId('game-card.the-honest-pirate')).not.toHaveLength(0);
});

test('the last five searches stay, the newest first', () => {
  const { addToHistory, removeFromHistory, clearHistory } = useSearchHistory.getState();
  for (const text of 'ABCDEFC') addToHistory(text);
  expect(history().join('')).toBe('CFEDB');
  removeFromHistory('E');
  expect(seam.state.stored.get('searchHistory')).toBe('["C","F","D","B"]');
  clearHistory();
  expect(seam.state.stored.has('searchHistory')).toBe(false);
});
