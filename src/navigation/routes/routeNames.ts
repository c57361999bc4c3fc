/**
 * Refer to screens by these members, never by their text. The texts of the main, tab, menu and auth stacks are used
 * outside of this file: in tests and in stored navigation states.
 */
type ValueOf<T> = T[keyof T];

export const AuthStackRoutes = {
  Authorization: 'Authorization',
  Registration: 'Registration',
  PasswordRecovery: 'PasswordRecovery',
} as const;
export type AuthStackRoutes = ValueOf<typeof AuthStackRoutes>;

export const MainStackRoutes = {
  TabBar: 'TabBar',
  Play: 'Play',
  NetworkLogs: 'NetworkLogs',
  Deposit: 'DepositStack',
  Verify: 'VerifyModal',
  Auth: 'AuthStack',
  CustomPage: 'CustomPage',
  SupportChat: 'SupportChat',
  WebPage: 'WebPage',
} as const;
export type MainStackRoutes = ValueOf<typeof MainStackRoutes>;

export const MenuStackRoutes = {
  Menu: 'Menu',
  Profile: 'ProfileStack',
  Documents: 'Documents',
  PDF: 'PDF',
  PaymentMethods: 'Menu Payment Methods',
  HelpCenter: 'Help Center',
  HelpCenterSubsections: 'Help Center Subsections',
} as const;
export type MenuStackRoutes = ValueOf<typeof MenuStackRoutes>;

export const TabBarRoutes = {
  Home: 'TabHome',
  Sport: 'TabSport',
  Games: 'TabGames',
  Promo: 'TabPromo',
  Menu: 'TabMenu',
  Search: 'TabSearch',
  Exchange: 'TabExchange',
} as const;
export type TabBarRoutes = ValueOf<typeof TabBarRoutes>;

export const ProfileStackRoutes = {
  Profile: 'Profile',
  VerifyEmailLink: 'VerifyEmailLink',
  PersonalAreaStack: 'PersonalAreaStack',
  KYC: 'KYC',
  CasinoBets: 'CasinoBets',
  TransactionHistory: 'TransactionHistory',
  Payments: 'Payments',
  PaymentsVerify: 'PaymentsVerify',
  AddBankAccount: 'AddBankAccount',
  Withdrawal: 'Withdrawal',
  WithdrawalCancel: 'WithdrawalCancel',
  WithdrawalGate: 'WithdrawalGate',
  WithdrawalRequest: 'WithdrawalRequest',
  ResponsibleGambling: 'ResponsibleGambling',
  PassingVerification: 'PassingVerification',
  Logout: 'Logout',
} as const;
export type ProfileStackRoutes = ValueOf<typeof ProfileStackRoutes>;

export const PersonalAreaStackRoutes = {
  PersonalArea: 'PersonalArea',
} as const;
export type PersonalAreaStackRoutes = ValueOf<typeof PersonalAreaStackRoutes>;

export const DepositStackRoutes = {
  Deposit: 'Deposit',
  DepositGate: 'DepositGate',
  Response: 'DepositResponse',
  PaymentMethods: 'DepositPaymentMethods',
  BonusSelection: 'BonusSelection',
} as const;
export type DepositStackRoutes = ValueOf<typeof DepositStackRoutes>;

export const GamesStackRoutes = {
  Games: 'Games',
  CategoryGames: 'CategoryGames',
  GameScreen: 'GameScreen',
  Providers: 'Providers',
  Provider: 'Provider',
  Search: 'GamesSearch',
} as const;
export type GamesStackRoutes = ValueOf<typeof GamesStackRoutes>;

export const SearchStackRoutes = {
  Search: 'Search',
  Results: 'SearchResults',
} as const;
export type SearchStackRoutes = ValueOf<typeof SearchStackRoutes>;

export const CasinoTabStackRoutes = {
  CasinoTabMain: 'CasinoTabMain',
  CasinoTabCategoryGames: 'CasinoTabCategoryGames',
} as const;
export type CasinoTabStackRoutes = ValueOf<typeof CasinoTabStackRoutes>;
