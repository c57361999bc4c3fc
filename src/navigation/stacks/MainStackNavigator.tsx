import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useAuth } from '@/entities/session';
import { COLORS } from '@/shared/ui/theme';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type MainStackParamList, MainStackRoutes } from '../routes';
import { TabBarNavigator } from '../tab-bar/TabBarNavigator';
import { AuthStackNavigator } from './AuthStackNavigator';
import { DepositStackNavigator } from './placeholderStacks';

const Stack = createNativeStackNavigator<MainStackParamList>();

const overTabs: NativeStackNavigationOptions = { presentation: 'modal', animation: 'ios_from_right' };

export function MainStackNavigator() {
  const isAuth = useAuth((state) => state.isAuth);
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        headerStyle: { backgroundColor: COLORS.Background.Main },
        headerTintColor: COLORS.White,
      }}
    >
      <Stack.Screen
        name={MainStackRoutes.TabBar}
        component={TabBarNavigator}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={MainStackRoutes.Play} component={PlaceholderScreen} />
      <Stack.Screen name={MainStackRoutes.NetworkLogs} component={PlaceholderScreen} />
      <Stack.Screen name={MainStackRoutes.Deposit} component={DepositStackNavigator} options={overTabs} />
      <Stack.Screen name={MainStackRoutes.Verify} component={PlaceholderScreen} options={overTabs} />
      <Stack.Screen
        name={MainStackRoutes.CustomPage}
        component={PlaceholderScreen}
        getId={({ params }) => params.route}
      />
      <Stack.Screen name={MainStackRoutes.SupportChat} component={PlaceholderScreen} />
      <Stack.Screen name={MainStackRoutes.WebPage} component={PlaceholderScreen} />
      {!isAuth && (
        <Stack.Screen name={MainStackRoutes.Auth} component={AuthStackNavigator} options={overTabs} />
      )}
    </Stack.Navigator>
  );
}
