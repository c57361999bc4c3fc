import { useNavigation } from '@react-navigation/native';
import {
  AuthStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  openSignIn,
  ProfileStackRoutes,
  TabBarRoutes,
} from '@/navigation/routes';

type ProfileScreen = typeof ProfileStackRoutes.Profile | typeof ProfileStackRoutes.Withdrawal;

/** A screen of the profile stack in the menu tab, with the screens that lead to it underneath. */
export const profileScreenParams = (screen: ProfileScreen) =>
  ({
    screen: TabBarRoutes.Menu,
    params: {
      screen: MenuStackRoutes.Profile,
      params: { screen, initial: false },
      initial: false,
    },
  }) as const;

/** Where the controls of the brand header lead. */
export function useHeaderRoutes() {
  const navigation = useNavigation();
  const openProfileScreen = (screen: ProfileScreen) =>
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
