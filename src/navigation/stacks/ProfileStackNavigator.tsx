import {
  WithdrawalCancelScreen,
  WithdrawalGateScreen,
  WithdrawalRequestScreen,
  WithdrawalsScreen,
} from '@/features/cashier';
import { NavigationHeader } from '@/features/header';
import { CasinoBetScreen, TransactionsHistoryScreen } from '@/features/history';
import { LogoutScreen, ProfileScreen, VerifyEmailLinkScreen } from '@/features/profile';
import { ResponsibleGaming } from '@/features/responsible-gaming';
import {
  AddBankAccountScreen,
  KycScreen,
  PassingVerification,
  PaymentsScreen,
  PaymentsVerifyScreen,
} from '@/features/verification';
import { useTranslation } from '@/shared/i18n';
import { type ProfileStackParamList, ProfileStackRoutes as Routes } from '../routes';
import { createStackNavigator } from './createStackNavigator';
import { PersonalAreaStackNavigator } from './PersonalAreaStackNavigator';

const Stack = createStackNavigator<ProfileStackParamList>();

/** The player's account, below the brand header. */
export function ProfileStackNavigator() {
  const { t } = useTranslation('profileStackNavigator');
  return (
    <Stack.Navigator screenOptions={{ header: () => <NavigationHeader hideKycDuplicateAlert /> }}>
      <Stack.Screen name={Routes.Profile} component={ProfileScreen} options={{ title: t('profile') }} />
      <Stack.Screen
        name={Routes.VerifyEmailLink}
        component={VerifyEmailLinkScreen}
        options={{ title: t('emailVerification'), headerShown: false }}
      />
      <Stack.Screen
        name={Routes.PersonalAreaStack}
        component={PersonalAreaStackNavigator}
        options={{ headerShown: false }}
      />
      <Stack.Screen name={Routes.KYC} component={KycScreen} options={{ title: t('verification') }} />
      <Stack.Screen
        name={Routes.CasinoBets}
        component={CasinoBetScreen}
        options={{ title: t('casinoBets') }}
      />
      <Stack.Screen name={Routes.TransactionHistory} component={TransactionsHistoryScreen} />
      <Stack.Screen name={Routes.Payments} component={PaymentsScreen} options={{ title: t('payments') }} />
      <Stack.Screen
        name={Routes.PaymentsVerify}
        component={PaymentsVerifyScreen}
        options={{ title: t('paymentsVerify') }}
      />
      <Stack.Screen
        name={Routes.AddBankAccount}
        component={AddBankAccountScreen}
        options={{ title: t('addAccountNumber') }}
      />
      <Stack.Screen
        name={Routes.Withdrawal}
        component={WithdrawalsScreen}
        options={{ title: t('withdrawal') }}
      />
      <Stack.Screen name={Routes.WithdrawalCancel} component={WithdrawalCancelScreen} />
      <Stack.Screen name={Routes.WithdrawalGate} component={WithdrawalGateScreen} />
      <Stack.Screen name={Routes.WithdrawalRequest} component={WithdrawalRequestScreen} />
      <Stack.Screen
        name={Routes.ResponsibleGambling}
        component={ResponsibleGaming}
        options={{ title: t('responsibleGambling') }}
      />
      <Stack.Screen name={Routes.PassingVerification} component={PassingVerification} />
      <Stack.Screen name={Routes.Logout} component={LogoutScreen} />
    </Stack.Navigator>
  );
}
