import {
  CategoryGamesScreen,
  GameScreen,
  GamesLobbyScreen,
  ProviderScreen,
  ProvidersScreen,
} from '@/features/games';
import { NavigationHeader } from '@/features/header';
import { type GamesStackParamList, GamesStackRoutes as Routes } from '../routes';
import { createStackNavigator } from './createStackNavigator';
import { SearchStackNavigator } from './SearchStackNavigator';

const Stack = createStackNavigator<GamesStackParamList>();

const inGame = { header: () => <NavigationHeader inGameBalance /> };

/** The casino: the lobby, its categories, games and providers, and the search. */
export const GamesStackNavigator = () => (
  <Stack.Navigator screenOptions={{ header: () => <NavigationHeader /> }}>
    <Stack.Screen name={Routes.Games} component={GamesLobbyScreen} />
    <Stack.Screen name={Routes.CategoryGames} component={CategoryGamesScreen} options={inGame} />
    <Stack.Screen name={Routes.GameScreen} component={GameScreen} options={inGame} />
    <Stack.Screen name={Routes.Providers} component={ProvidersScreen} />
    <Stack.Screen name={Routes.Provider} component={ProviderScreen} />
    <Stack.Screen name={Routes.Search} component={SearchStackNavigator} />
  </Stack.Navigator>
);
