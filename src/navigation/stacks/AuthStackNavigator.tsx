import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type AuthStackParamList, AuthStackRoutes } from '../routes';

const Stack = createNativeStackNavigator<AuthStackParamList>();

export function AuthStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AuthStackRoutes.Authorization} component={PlaceholderScreen} />
      <Stack.Screen name={AuthStackRoutes.Registration} component={PlaceholderScreen} />
      <Stack.Screen name={AuthStackRoutes.PasswordRecovery} component={PlaceholderScreen} />
    </Stack.Navigator>
  );
}
