import { useEffect } from 'react';
import { useAuth } from '@/entities/session';
import { AuthorizationScreen, PasswordRecoveryScreen, RegistrationScreen } from '@/features/auth';
import { type AuthStackParamList, AuthStackRoutes, usePendingLaunchStore } from '../routes';
import { createStackNavigator } from './createStackNavigator';

const Stack = createStackNavigator<AuthStackParamList>();

/** A player who leaves without signing in no longer wants what he came for. */
function forgetPendingLaunch() {
  if (!useAuth.getState().isAuth) usePendingLaunchStore.getState().clearPendingLaunch();
}

export function AuthStackNavigator() {
  useEffect(() => forgetPendingLaunch, []);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={AuthStackRoutes.Authorization} component={AuthorizationScreen} />
      <Stack.Screen name={AuthStackRoutes.Registration} component={RegistrationScreen} />
      <Stack.Screen name={AuthStackRoutes.PasswordRecovery} component={PasswordRecoveryScreen} />
    </Stack.Navigator>
  );
}
