import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { settle } from '@test/server';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useBannerStore } from '@/entities/banner';
import { useAuth } from '@/entities/session';
import { CasinoTabStackRoutes, GamesStackRoutes } from '@/navigation/routes';
import { RefreshControl } from '@/shared/ui';
import { CasinoTabScreen } from '../tabs/CasinoTabScreen';
import { CategoryGamesScreen } from '../ui/CategoryGamesScreen';
import { GamesLobbyScreen } from './GamesLobbyScreen';

const server = serveFromSandbox();
const open = (params?: object) =>
  renderScreen(
    {
      [GamesStackRoutes.Games]: GamesLobbyScreen,
      [GamesStackRoutes.CategoryGames]: CategoryGamesScreen,
    },
    { params },
  );
const chosenChip = () =>
  screen.queryAllByRole('tab', { selected: true }).map(({ props }) => props.accessibilityLabel);

/** The lobby, with a way to another screen. */
function LobbyWithDeposit() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <>
      <Text onPress={() => navigation.navigate('Deposit')}>Deposit</Text>
      <GamesLobbyScreen />
    </>
  );
}
const Deposit = () => <Text onPress={useNavigation().goBack}>Back</Text>;

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test.each([
  ['nothing', undefined, [], 'category-preview.popular.title'],
  ['a tab', { customSlug: 'live' }, ['Live casino'], 'category-preview.table.title'],
  ['a category', { categorySlug: 'fruits' }, ['Slots'], 'games.selected-category.fruits.title'],
])('without a composed lobby, a link to %s chooses in place', async (_name, params, chips, testID) => {
  server.setSituation('plain-lobby');
  await open(params);
  expect(await screen.findByTestId(testID)).toBeTruthy();
  await waitFor(() => expect(chosenChip()).toEqual(chips));
});

test('the way back from a category keeps its tab', async () => {
  server.setSituation('plain-lobby');
  await open({ categorySlug: 'fruits' });
  fireEvent.press(await screen.findByTestId('games.selected-category.back'));
  expect(await screen.findByTestId('category-preview.fruits.title')).toBeTruthy();
  await waitFor(() => expect(chosenChip()).toEqual(['Slots']));
});

test('a pull to refresh keeps the player’s choice, unless the casino has other tabs', async () => {
  server.setSituation('plain-lobby');
  await open({ customSlug: 'live' });
  await waitFor(() => expect(chosenChip()).toEqual(['Live casino']));
  fireEvent.press(await screen.findByRole('tab', { name: 'Slots' }));
  const refresh = async () => {
    await settle();
    await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    await settle();
  };
  await refresh();
  expect(chosenChip()).toEqual(['Slots']);

  const live = { __typename: 'TabV2', name: 'Live casino', slug: 'live', icon: null, categories: [] };
  server.answer({ Tabs: { data: { tabsv2: { __typename: 'TabsV2', tabs: [live] } } } });
  // On a busy machine the first refresh may still be running, and this one joins it.
  await waitFor(async () => {
    await refresh();
    expect(chosenChip()).toEqual(['Live casino']);
  });
});

test('a lobby of the CMS renders once, with its tabs', async () => {
  const serve = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    await new Promise((resolve) => setTimeout(resolve, 150));
    return serve(...request);
  };
  await open();
  await screen.findByTestId('games-screen.cms');
  expect(screen.getByTestId('cms-tabs.tab.slots')).toBeTruthy();
});

test('a lobby of the CMS opens a category above itself', async () => {
  await open({ categorySlug: 'fruits' });
  expect(await screen.findByTestId('lobby-category-games-screen')).toBeTruthy();
  expect(await screen.findByTestId('category-games')).toBeTruthy();
});

test('a lobby that loads late leaves a player alone who has gone on, and opens the category when he is back', async () => {
  const serve = globalThis.fetch;
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  globalThis.fetch = async (...request) => {
    if (String(request[1]?.body).includes('"CmsPage"')) await held;
    return serve(...request);
  };
  await renderScreen(
    {
      [GamesStackRoutes.Games]: LobbyWithDeposit,
      Deposit,
      [GamesStackRoutes.CategoryGames]: CategoryGamesScreen,
    },
    { params: { categorySlug: 'fruits' } },
  );
  fireEvent.press(await screen.findByText('Deposit'));
  await screen.findByText('Back');
  answer();
  await screen.findByTestId('games-screen.cms', { includeHiddenElements: true });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByTestId('lobby-category-games-screen')).toBeNull();
  fireEvent.press(screen.getByText('Back'));
  expect(await screen.findByTestId('lobby-category-games-screen')).toBeTruthy();
});

test('“favorites” is the player’s own list there too, never a category of the server', async () => {
  await server.signIn();
  await open({ categorySlug: 'favorites' });
  expect(await screen.findByTestId('lobby-category-games-screen')).toBeTruthy();
  expect(await screen.findByTestId('game-card.axe-and-ember')).toBeTruthy();
  expect(server.sentOf('GetGamesByCategory').filter(({ slug }) => slug === 'favorites')).toEqual([]);
});

test('nor is it one in a tab of the casino', async () => {
  await server.signIn();
  const category = { categorySlug: 'favorites', categoryName: 'Yours', displayMethod: '1' };
  const categories = [{ __typename: 'TabCategoryV2', ...category }];
  const tabs = [{ __typename: 'TabV2', name: 'Mine', slug: 'mine', icon: null, categories }];
  server.answer({ Tabs: { data: { tabsv2: { __typename: 'TabsV2', tabs } } } });
  await renderScreen(
    { [CasinoTabStackRoutes.CasinoTabMain]: CasinoTabScreen },
    { params: { customSlug: 'mine' } },
  );
  expect(await screen.findByTestId('game-card.axe-and-ember')).toBeTruthy();
  expect(server.sentOf('GetGamesByCategory')).toEqual([]);
});

test('a category that fails says so and takes no other with it', async () => {
  server.setSituation('plain-lobby,fails:GetGamesByCategory');
  await open();
  const [retry] = await screen.findAllByTestId('category-preview.retry');
  server.setSituation('plain-lobby');
  if (retry) fireEvent.press(retry);
  expect(await screen.findByTestId('category-preview.popular.title.show')).toBeTruthy();
});

test.each(['Favorites', 'GetGamesForWinnersPane'])(
  'favourites that failed to load (%s) do not show as none, and can be retried',
  async (operation) => {
    useAuth.setState({ ready: true });
    await server.signIn();
    await open();
    server.setSituation(`fails:${operation}`);
    fireEvent.press(await screen.findByTestId('cms-tabs.tab.favorites'));
    const retry = await screen.findByTestId('cms-tabs.favorites.error.retry');
    server.setSituation('');
    fireEvent.press(retry);
    expect(await screen.findByTestId('cms-tabs.favorites.title.show')).toBeTruthy();
  },
);

test('a visitor’s pull to refresh reloads what the lobby shows, and nothing of a player', async () => {
  server.setSituation('plain-lobby');
  await open();
  await screen.findByTestId('category-preview.popular.title');
  // A pull while the first load runs would share it.
  await waitFor(() => expect(useBannerStore.getState().loading).toBe(false));
  const banners = server.sentOf('BannersPlacement').length;
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(server.sentOf('BannersPlacement')).toHaveLength(banners + 1));
  expect([...server.sentOf('Favorites'), ...server.sentOf('Profile')]).toEqual([]);
});

test('a tab of the casino opens also when the server lacks its icon', async () => {
  server.setSituation('gap:Tabs=icon');
  await renderScreen(
    { [CasinoTabStackRoutes.CasinoTabMain]: CasinoTabScreen },
    { params: { customSlug: 'live' } },
  );
  expect(await screen.findByTestId('casino-tab-screen.list')).toBeTruthy();
});
