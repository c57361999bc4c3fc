import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type MenuStackParamList, MenuStackRoutes } from '../routes';
import { ProfileStackNavigator } from './ProfileStackNavigator';

const Stack = createNativeStackNavigator<MenuStackParamList>();

export function MenuStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={MenuStackRoutes.Menu} component={PlaceholderScreen} />
      <Stack.Screen name={MenuStackRoutes.Profile} component={ProfileStackNavigator} />
      <Stack.Screen name={MenuStackRoutes.Documents} component={PlaceholderScreen} />
      <Stack.Screen name={MenuStackRoutes.PDF} component={PlaceholderScreen} />
      <Stack.Screen name={MenuStackRoutes.PaymentMethods} component={PlaceholderScreen} />
      <Stack.Screen name={MenuStackRoutes.HelpCenter} component={PlaceholderScreen} />
      <Stack.Screen name={MenuStackRoutes.HelpCenterSubsections} component={PlaceholderScreen} />
    </Stack.Navigator>
  );
}
