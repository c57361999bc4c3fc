import { GameScreen, ProviderScreen } from '@/features/games';
import { NavigationHeader } from '@/features/header';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type GamesStackParamList, GamesStackRoutes as Routes } from '../routes';
import { createStackNavigator } from './createStackNavigator';
import { SearchStackNavigator } from './placeholderStacks';

const Stack = createStackNavigator<GamesStackParamList>();

const inGame = { header: () => <NavigationHeader inGameBalance /> };

/** The casino: the lobby, its categories, games and providers, and the search. */
export const GamesStackNavigator = () => (
  <Stack.Navigator screenOptions={{ header: () => <NavigationHeader /> }}>
    <Stack.Screen name={Routes.Games} component={PlaceholderScreen} />
    <Stack.Screen name={Routes.CategoryGames} component={PlaceholderScreen} options={inGame} />
    <Stack.Screen name={Routes.GameScreen} component={GameScreen} options={inGame} />
    <Stack.Screen name={Routes.Providers} component={PlaceholderScreen} />
    <Stack.Screen name={Routes.Provider} component={ProviderScreen} />
    <Stack.Screen name={Routes.Search} component={SearchStackNavigator} />
  </Stack.Navigator>
);
