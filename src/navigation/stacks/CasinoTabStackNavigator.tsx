import { type RouteProp, useRoute } from '@react-navigation/native';
import { CasinoTabScreen, CategoryGamesScreen } from '@/features/games';
import { NavigationHeader } from '@/features/header';
import { type CasinoTabStackParamList, CasinoTabStackRoutes as Routes } from '../routes';
import { createStackNavigator } from './createStackNavigator';

const Stack = createStackNavigator<CasinoTabStackParamList>();

/** A tab of the tab bar that shows one of the casino's tabs. */
export function CasinoTabStackNavigator() {
  const { customSlug = '' } =
    useRoute<RouteProp<Record<string, { customSlug?: string } | undefined>>>().params ?? {};
  return (
    <Stack.Navigator screenOptions={{ header: () => <NavigationHeader /> }}>
      <Stack.Screen name={Routes.CasinoTabMain} component={CasinoTabScreen} initialParams={{ customSlug }} />
      <Stack.Screen name={Routes.CasinoTabCategoryGames} component={CategoryGamesScreen} />
    </Stack.Navigator>
  );
}
