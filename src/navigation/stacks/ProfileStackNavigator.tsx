import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PlaceholderScreen } from '../PlaceholderScreen';
import { type ProfileStackParamList, ProfileStackRoutes } from '../routes';
import { PersonalAreaStackNavigator } from './placeholderStacks';

const Stack = createNativeStackNavigator<ProfileStackParamList>();

export function ProfileStackNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ProfileStackRoutes.Profile} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.VerifyEmailLink} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.PersonalAreaStack} component={PersonalAreaStackNavigator} />
      <Stack.Screen name={ProfileStackRoutes.KYC} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.CasinoBets} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.TransactionHistory} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.Payments} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.PaymentsVerify} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.AddBankAccount} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.Withdrawal} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.WithdrawalCancel} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.WithdrawalGate} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.WithdrawalRequest} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.ResponsibleGambling} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.PassingVerification} component={PlaceholderScreen} />
      <Stack.Screen name={ProfileStackRoutes.Logout} component={PlaceholderScreen} />
    </Stack.Navigator>
  );
}
