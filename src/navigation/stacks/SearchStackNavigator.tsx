import { GameSearchResultsScreen, GameSearchScreen } from '@/features/games';
import { type SearchStackParamList, SearchStackRoutes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

const Stack = createStackNavigator<SearchStackParamList>();

/** The search, as a tab of its own and within the casino. The header above it belongs to those. */
export const SearchStackNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={SearchStackRoutes.Search} component={GameSearchScreen} />
    <Stack.Screen name={SearchStackRoutes.Results} component={GameSearchResultsScreen} />
  </Stack.Navigator>
);
