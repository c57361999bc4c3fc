import { useNavigation } from '@react-navigation/native';
import {
  AuthStackRoutes,
  MainStackRoutes,
  openSignIn,
  ProfileStackRoutes,
  profileScreenParams,
  TabBarRoutes,
} from '@/navigation/routes';

/** Where the controls of the brand header lead. */
export function useHeaderRoutes() {
  const navigation = useNavigation();
  const openProfileScreen = (screen: Parameters<typeof profileScreenParams>[0]) =>
    navigation.navigate(MainStackRoutes.TabBar, profileScreenParams(screen));

  return {
    openHome: () => navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Home }),
    openSignIn,
    openSignUp: () => navigation.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Registration }),
    openDeposit: () => navigation.navigate(MainStackRoutes.Deposit),
    openProfile: () => openProfileScreen(ProfileStackRoutes.Profile),
    openWithdrawals: () => openProfileScreen(ProfileStackRoutes.Withdrawal),
  };
}
