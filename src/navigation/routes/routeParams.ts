import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ContactFieldMode, ContactMethod } from '@/shared/lib/contact';
import type {
  AuthStackRoutes,
  CasinoTabStackRoutes,
  DepositStackRoutes,
  GamesStackRoutes,
  MainStackRoutes,
  MenuStackRoutes,
  PersonalAreaStackRoutes,
  ProfileStackRoutes,
  SearchStackRoutes,
  TabBarRoutes,
} from './routeNames';

/**
 * Models that travel in route parameters. This module is a leaf and knows none of them, so the slice that owns
 * a model names it here:
 *
 *     declare module '@/navigation/routes/routeParams' { interface RouteModels { game: GameV2 } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RouteModels {}
export type RouteModel<Name extends 'game' | 'paymentMethod' | 'bonus'> = Name extends keyof RouteModels
  ? RouteModels[Name]
  : unknown;

type PaymentMethodsParams = {
  selectedMethod: RouteModel<'paymentMethod'> | null;
  onPress: (method: RouteModel<'paymentMethod'>) => void;
  paymentMethods: RouteModel<'paymentMethod'>[];
  isDeposit: boolean;
};

export type AuthStackParamList = {
  [AuthStackRoutes.Authorization]: undefined;
  [AuthStackRoutes.Registration]: undefined;
  [AuthStackRoutes.PasswordRecovery]: { mode: ContactFieldMode };
};

export type PersonalAreaStackParamList = {
  [PersonalAreaStackRoutes.PersonalArea]: undefined;
};

export type ProfileStackParamList = {
  [ProfileStackRoutes.Profile]: undefined;
  [ProfileStackRoutes.VerifyEmailLink]: { token: string };
  [ProfileStackRoutes.PersonalAreaStack]: NavigatorScreenParams<PersonalAreaStackParamList> | undefined;
  [ProfileStackRoutes.KYC]: undefined;
  [ProfileStackRoutes.CasinoBets]: undefined;
  [ProfileStackRoutes.TransactionHistory]: undefined;
  [ProfileStackRoutes.Payments]: undefined;
  /** A card or an account; without either the newest account that can be verified. */
  [ProfileStackRoutes.PaymentsVerify]: { bankCardId?: number; bankAccountId?: number } | undefined;
  [ProfileStackRoutes.AddBankAccount]: { hasExistingAccounts: boolean; returnTo?: 'withdrawal' };
  [ProfileStackRoutes.Withdrawal]: { showDinaVerification?: boolean } | undefined;
  [ProfileStackRoutes.WithdrawalCancel]: { id: number };
  [ProfileStackRoutes.WithdrawalGate]: { url: string };
  [ProfileStackRoutes.WithdrawalRequest]: { createdBankAccountId?: string } | undefined;
  [ProfileStackRoutes.ResponsibleGambling]: undefined;
  [ProfileStackRoutes.PassingVerification]: undefined;
  [ProfileStackRoutes.Logout]: undefined;
};

export type MenuStackParamList = {
  [MenuStackRoutes.Menu]: undefined;
  [MenuStackRoutes.Profile]: NavigatorScreenParams<ProfileStackParamList> | undefined;
  [MenuStackRoutes.Documents]: undefined;
  [MenuStackRoutes.PDF]: { url: string; title?: string };
  [MenuStackRoutes.PaymentMethods]: PaymentMethodsParams;
  [MenuStackRoutes.HelpCenter]: undefined;
  [MenuStackRoutes.HelpCenterSubsections]: { route: string };
};

export type DepositStackParamList = {
  [DepositStackRoutes.Deposit]: { campaignId?: string } | undefined;
  [DepositStackRoutes.DepositGate]: { url: string };
  [DepositStackRoutes.Response]: { success: boolean };
  [DepositStackRoutes.PaymentMethods]: PaymentMethodsParams;
  [DepositStackRoutes.BonusSelection]: {
    selectedCampaignId?: string;
    onSelect: (campaignId?: string) => void;
    bonuses: RouteModel<'bonus'>[];
  };
};

export type GamesStackParamList = {
  [GamesStackRoutes.Games]:
    | { customSlug?: string; customTitle?: string; categorySlug?: string; categoryIconUrl?: string }
    | undefined;
  [GamesStackRoutes.CategoryGames]: { categorySlug: string; categoryTitle: string; categoryIconUrl?: string };
  [GamesStackRoutes.GameScreen]: { slug: string };
  [GamesStackRoutes.Providers]: undefined;
  [GamesStackRoutes.Provider]: { providerName: string };
  [GamesStackRoutes.Search]: undefined;
};

export type SearchStackParamList = {
  [SearchStackRoutes.Search]: undefined;
  [SearchStackRoutes.Results]: { searchText: string };
};

export type CasinoTabStackParamList = {
  [CasinoTabStackRoutes.CasinoTabMain]: { customSlug: string };
  [CasinoTabStackRoutes.CasinoTabCategoryGames]: { categorySlug: string; categoryTitle: string };
};

export type TabBarParamList = {
  /** A new `scrollToTopId`, the time of the request, scrolls to the top. */
  [TabBarRoutes.Home]: { scrollToTopId?: number } | undefined;
  /** `url` is the sportsbook address to open; a new `resetKey` reloads its page. */
  [TabBarRoutes.Sport]: { url?: string; resetKey?: number } | undefined;
  [TabBarRoutes.Games]:
    | NavigatorScreenParams<GamesStackParamList>
    | NavigatorScreenParams<CasinoTabStackParamList>
    | undefined;
  [TabBarRoutes.Promo]: { bonusId?: string; playerBonusId?: string } | undefined;
  [TabBarRoutes.Menu]: NavigatorScreenParams<MenuStackParamList> | undefined;
  [TabBarRoutes.Search]: NavigatorScreenParams<SearchStackParamList> | undefined;
  [TabBarRoutes.Exchange]: undefined;
};

export type MainStackParamList = {
  [MainStackRoutes.TabBar]: NavigatorScreenParams<TabBarParamList> | undefined;
  /** Without `game` the play screen looks it up by `slug`. */
  [MainStackRoutes.Play]: { game?: RouteModel<'game'>; slug?: string; demo?: boolean };
  [MainStackRoutes.NetworkLogs]: undefined;
  [MainStackRoutes.Deposit]: NavigatorScreenParams<DepositStackParamList> | undefined;
  /** `nextType` is the contact to confirm afterwards. */
  [MainStackRoutes.Verify]: { type: ContactMethod; nextType?: ContactMethod };
  [MainStackRoutes.Auth]: NavigatorScreenParams<AuthStackParamList> | undefined;
  [MainStackRoutes.CustomPage]: { route: string };
  [MainStackRoutes.SupportChat]: undefined;
  [MainStackRoutes.WebPage]: { url: string; title?: string };
};

declare global {
  namespace ReactNavigation {
    /** Types `useNavigation` without parameters: the routes of the main stack. */
    interface RootParamList extends MainStackParamList {}
  }
}
