import { MenuStackRoutes, type ProfileStackRoutes, TabBarRoutes } from './routeNames';

type ProfileScreen =
  | typeof ProfileStackRoutes.KYC
  | typeof ProfileStackRoutes.Profile
  | typeof ProfileStackRoutes.TransactionHistory
  | typeof ProfileStackRoutes.Withdrawal;

/** Parameters for a screen of the profile stack in the menu tab, with the screens that lead to it below. */
export const profileScreenParams = (screen: ProfileScreen) =>
  ({
    screen: TabBarRoutes.Menu,
    params: {
      screen: MenuStackRoutes.Profile,
      params: { screen, initial: false },
      initial: false,
    },
  }) as const;
