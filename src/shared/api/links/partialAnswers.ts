/** Fields of one object, or of each entry of a list. Spaces separate their names. */
const below = (path: string, ...fields: readonly string[]): string[] =>
  fields.flatMap((names) => names.split(' ').map((name) => `${path}.${name}`));

const PAYMENT_METHOD = [
  'logo tag mobileGradient cards paymentGuideId type',
  'content.amountPreset content.additionalInfoColor',
];
const PAYMENT_FORM = 'amountPreset defaultAmount additionalInfoColor';

const SECTOR = 'iconUrl color sectorColor textColor rewardBonusCampaignId';
const WHEEL = [
  'name winText noPrizeText buttonTitle buttonTitleAnimation buttonTitleWin buttonTitleNoPrize',
  'buttonWebLinkWin buttonWebLinkNoPrize buttonMobileAppLinkWin buttonMobileAppLinkNoPrize',
  ...below('sectors', SECTOR),
];
const SPIN = ['spinNo replayed', ...below('sector', SECTOR), ...below('wheel', ...WHEEL)];

// Without its slug, its ids or its aggregator a game can't be opened, and a list would take them from a running one.
const GAME_TILE = 'name provider providerIcon icon customTags *';
const GAME = [GAME_TILE, 'demoAvailable seo gameProxyUrl excludeFromBonuses'];
const GAMES = [...below('gamesv2.items', ...GAME), 'gamesv2.total'];
const CATEGORY = 'icon title *';
const PROVIDER = 'bigLogo *';
const WIN = 'id name slug icon providerIcon time *';

// The texts of banners and cards may be the conditions of an offer.
const BANNER = 'title titleColor textColor image button mobileGradient customContentMobileGradient *';
const CARD = 'cardType cardTitle backgroundColor labelText labelColor labelTextColor image *';
const QAB = 'href image.alt *';

/**
 * What each operation can do without, by the path from the root field on, and with it all that is below. `*` takes an
 * entry out of its list when something else is missing in it, as long as another one is left. `title|name` needs one
 * of the two. Terms, limits, fees and consent are never named here, and no transaction is ever taken out of its list.
 */
export const PARTIAL_ANSWERS: Readonly<Record<string, readonly string[]>> = {
  // The player and the application
  Profile: below(
    'profile.user',
    'middleName balance.bonusLockedAmount kycRejectReason kycDuplicateAccounts kycAddress politicallyExposed',
  ),
  GetAppConfig: [
    ...below('getAppConfig.data', 'zendeskId registrationBanner icons analytics'),
    ...below(
      'getAppConfig.data.authConfiguration',
      'registrationModalTitle registrationActionButtonTitle loginModalTitle loginActionButtonTitle',
    ),
  ],

  // Tokens are enough to sign a player in, and a code that was sent is worth entering.
  Login: ['auth.migratedUserFlow|accessToken'],
  LoginWithOtp: ['authWithOtp.success'],
  AuthWithOtp: ['authWithOtp.success'],
  RegisterUnconfirmedByEmail: below('registerUnconfirmedByEmail', 'isNewUser migratedUserFlow|accessToken'),
  RegisterUnconfirmedByPhone: below('registerUnconfirmedByPhone', 'isNewUser migratedUserFlow|accessToken'),
  RegisterUnconfirmedWithBothContacts: below(
    'registerUnconfirmedWithBothContacts',
    'isNewUser migratedUserFlow',
  ),
  RegisterUserByEmail: ['registerUserByEmail.isNewUser'],
  RegisterUserByPhone: ['registerUserByPhone.isNewUser'],
  RegisterUserByOtpWithEmail: ['registerUserByOtpWithEmail.isNewUser'],
  RegisterUserByOtpWithPhone: ['registerUserByOtpWithPhone.isNewUser'],
  RequestLoginOtp: ['requestLoginOtp.message'],
  RequestContactOtp: ['requestContactOtp.message'],
  RequestRegistrationOtp: ['requestRegistrationOtp.message'],

  CreateKycForm: below('createKycForm', 'formId formToken verificationId verificationAttemptsLeft'),

  // Money
  DepositPaymentMethods: below('getDepositPaymentMethods.items', ...PAYMENT_METHOD, 'paymentSystem'),
  WithdrawalPaymentMethods: below('getWithdrawalPaymentMethods.items', ...PAYMENT_METHOD),
  GetPaymentFormConfig: [
    ...below('paymentFormConfig.config.deposit', PAYMENT_FORM),
    ...below('paymentFormConfig.config.withdrawal', PAYMENT_FORM),
  ],
  GetPaymentGuide: below('getPaymentGuide.paymentGuide', 'videoGuide previewImage'),
  GetBankCards: below('getBankCards.bankCards', 'maskedPan rejectionReason createdAt'),
  GetBankAccounts: below('getBankAccounts', 'canAddBankAccount bankAccounts.rejectionReason'),
  getUserFinancialTransactions: below('getFinTransactions.items', 'paymentMethod date time walletTxId'),
  GetCasinoBets: below(
    'getCasinoBets',
    'pageSize items.gameName items.gameSlug items.gameId items.currencyId',
  ),

  // Bonuses and the wheel of fortune
  promoPageBonuses: [
    'promoPageBonuses.message',
    ...below(
      'promoPageBonuses.items',
      'icon image labels wager',
      'teaserButtonName teaserActiveButtonName availableButtonName loggedOutButtonText',
    ),
  ],
  activeUserBonuses: below('activeUserBonuses.userBonuses', 'icon ranking depositCardName'),
  WheelBoard: [
    ...below('wheelCampaign', 'name currentVersionId', ...below('wheels', ...WHEEL)),
    ...below('wheelState', 'campaignId', ...below('lockedWheel', ...WHEEL)),
  ],
  WheelPendingSpinResult: below('wheelPendingSpinResult', ...SPIN),
  SpinWheel: below('spinWheel', ...SPIN),
  WheelSpins: below(
    'wheelSpins.items',
    'wheelId wheelName sectorId sectorLabel sectorType sectorColor createdAt *',
  ),

  // Games
  Games: GAMES,
  GetGamesForWinnersPane: GAMES,
  GetGamesByCategory: [
    ...below('gamesByCategoryv2.items', ...GAME),
    ...below('gamesByCategoryv2', 'total category.icon category.slug category.title|name'),
  ],
  launchAlaroGame: ['launchAlaroGame.gameHtml'],
  GetGamesByGameIds: below('getGamesByGameIdsv2.games', GAME_TILE),
  CategoriesById: below('categoriesById', 'icon *'),
  LobbyNavigationCategories: below('categoryPlacementv2.categoryPlacement.lobbyCategories', CATEGORY),
  MainCategoriesPlacement: below(
    'categoryPlacementv2.categoryPlacement',
    ...below('mainCategories', CATEGORY),
    'mainFavoritesPosition lobbyFavoritesPosition searchNavMenuCategory',
  ),
  ProviderRanking: [
    ...below('providerRankingv2.providerList', PROVIDER),
    ...below('providerRankingv2.providerWidget', PROVIDER),
  ],
  Tabs: below('tabsv2.tabs', 'icon categories.displayMethod categories.categoryName'),
  TopWinners: below('topWinners.items', WIN, 'amount isBigWin phone'),
  WinnersTable: below('winnersTable.items', WIN, 'bet coefficient winnings'),

  // Sport
  GetSportsbookSession: below('getSportsbookSession', 'needsRefresh language currency sessionExpiry'),
  GetGuestSportsbookUrl: below('getGuestSportsbookUrl', 'language isGuest'),
  GetExchangeGame: ['getGamesByGameIdsv2.games.name'],

  // What editors write
  CmsPage: [
    ...below('cmsPage', 'name route showMoreGames'),
    ...below(
      'cmsPage.sections',
      'title content displayMode categoryDisplayMethod updateInterval cardType',
      'showFavorites favoritesPosition topWinnersTitle topWinnersTable customTableNames',
      'faq.blockTitle faq.buttonText faq.mobileLink',
    ),
  ],
  CmsCustomPage: [
    ...below('cmsPage', 'name route showMoreGames'),
    ...below(
      'cmsPage.sections',
      'title displayMode updateInterval cardIds cardType topWinnersTitle topWinnersTable',
      'customTableNames bannerIds qabIds categoryIds',
    ),
  ],
  MobileSectionTabs: below('sectionTabs', 'iconUrl categories.displayMethod'),
  MobileCmsTabCategories: below('categoriesv2', 'success categories.title|name'),
  BannersById: below('bannersById', BANNER),
  BannersPlacement: [
    ...below('bannersPlacement.bannersPlacement.mainBanners', BANNER),
    ...below('bannersPlacement.bannersPlacement.lobbyBanners', BANNER),
  ],
  CardsById: below('cardsById', CARD),
  QabsById: below('qabsById', QAB),
  QabsPlacement: below('qabsPlacement.qabsPlacement.mainQabs', QAB),
  Ticker: ['ticker.ticker.mobile.tickerColor'],
  HelpCenter: below(
    'helpCenter.helpCenter',
    'pageTitle sections.icon sections.sort sections.subsections.sort',
  ),
  GetPopUpConfiguration: below(
    'popUpConfiguration.popUpConfiguration',
    'registrationPopUp depositPopUp withdrawalPopUp verificationPopUp',
  ),
};

/**
 * Objects whose fields are read one by one: each serves without the others. Their answers keep the errors beside the
 * data, for callers with `errorPolicy: 'all'`, who ask `isMissing` for the field that they read.
 */
export const READ_IN_PARTS: Readonly<Record<string, string>> = {
  GetAppConfig: 'getAppConfig.data',
  GetMobileUpdates: 'getAppConfig.data',
  GetMaintenanceStatus: 'maintenanceStatus.maintenanceStatus',
  GetPaymentFormConfig: 'paymentFormConfig.config',
};
