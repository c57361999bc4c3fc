/** Several fields of one object, or of each entry of a list. */
const below = (path: string, ...fields: readonly string[]): string[] =>
  fields.map((field) => `${path}.${field}`);

const SECTOR = ['iconUrl', 'color', 'sectorColor', 'textColor'];
const PAYMENT_METHOD = ['logo', 'tag', 'mobileGradient', 'cards'];
const BONUS = ['icon', 'image', 'labels'];

// Without its slug, its ids or its aggregator a game can't be opened, and a list would take them from a running one.
const GAME_TILE = ['name', 'provider', 'providerIcon', 'icon', 'customTags', '*'];
const GAME = [...GAME_TILE, 'demoAvailable', 'seo', 'gameProxyUrl', 'excludeFromBonuses'];
const CATEGORY = ['icon', '*'];
const PROVIDER = ['bigLogo', '*'];

// The texts of banners and cards may be the conditions of an offer.
const BANNER = [
  ...['title', 'titleColor', 'textColor', 'image', 'button', 'mobileGradient'],
  ...['customContentMobileGradient', '*'],
];
const CARD = [
  ...['cardType', 'cardTitle', 'backgroundColor', 'labelText', 'labelColor', 'labelTextColor'],
  ...['image', '*'],
];
const QAB = ['href', 'image.alt', '*'];

const WIN = ['id', 'name', 'slug', 'icon', 'providerIcon', 'time', '*'];

/**
 * What each operation can do without, by the path from the root field on, and with it all that is below. `*` takes an
 * entry out of its list when something else is missing in it, as long as another one is left. Terms, limits, fees and
 * consent are never named here, and no transaction is ever taken out of its list.
 */
export const PARTIAL_ANSWERS: Readonly<Record<string, readonly string[]>> = {
  // Money
  DepositPaymentMethods: below('getDepositPaymentMethods.items', ...PAYMENT_METHOD),
  WithdrawalPaymentMethods: below('getWithdrawalPaymentMethods.items', ...PAYMENT_METHOD),
  GetPaymentGuide: below('getPaymentGuide.paymentGuide', 'videoGuide', 'previewImage'),
  GetBankCards: below('getBankCards.bankCards', 'maskedPan', 'rejectionReason', 'createdAt'),
  GetBankAccounts: ['getBankAccounts.bankAccounts.rejectionReason'],
  getUserFinancialTransactions: below('getFinTransactions.items', 'paymentMethod', 'date', 'time'),
  GetCasinoBets: below('getCasinoBets.items', 'gameName', 'gameSlug'),

  // Bonuses and the wheel of fortune
  promoPageBonuses: below('promoPageBonuses.items', ...BONUS),
  activeUserBonuses: ['activeUserBonuses.userBonuses.icon'],
  WheelBoard: [
    ...below('wheelCampaign.wheels.sectors', ...SECTOR),
    ...below('wheelState.lockedWheel.sectors', ...SECTOR),
  ],
  WheelPendingSpinResult: [
    ...below('wheelPendingSpinResult.wheel.sectors', ...SECTOR),
    ...below('wheelPendingSpinResult.sector', ...SECTOR),
  ],
  SpinWheel: [...below('spinWheel.wheel.sectors', ...SECTOR), ...below('spinWheel.sector', ...SECTOR)],
  WheelSpins: below(
    'wheelSpins.items',
    ...['wheelId', 'wheelName', 'sectorId', 'sectorLabel', 'sectorType', 'sectorColor', 'createdAt', '*'],
  ),

  // Games
  Games: below('gamesv2.items', ...GAME),
  GetGamesForWinnersPane: below('gamesv2.items', ...GAME),
  GetGamesByCategory: below('gamesByCategoryv2.items', ...GAME),
  GetGamesByGameIds: below('getGamesByGameIdsv2.games', ...GAME_TILE),
  CategoriesById: below('categoriesById', ...CATEGORY),
  LobbyNavigationCategories: below(
    'categoryPlacementv2.categoryPlacement.lobbyCategories',
    'title',
    ...CATEGORY,
  ),
  MainCategoriesPlacement: below(
    'categoryPlacementv2.categoryPlacement.mainCategories',
    'title',
    ...CATEGORY,
  ),
  ProviderRanking: [
    ...below('providerRankingv2.providerList', ...PROVIDER),
    ...below('providerRankingv2.providerWidget', ...PROVIDER),
  ],
  Tabs: ['tabsv2.tabs.icon'],
  TopWinners: below('topWinners.items', ...WIN, 'amount', 'isBigWin', 'phone'),
  WinnersTable: below('winnersTable.items', ...WIN, 'bet', 'coefficient', 'winnings'),

  // What editors write
  CmsPage: [
    ...below('cmsPage', 'name', 'showMoreGames'),
    ...below(
      'cmsPage.sections',
      ...['title', 'displayMode', 'categoryDisplayMethod', 'updateInterval', 'cardType', 'showFavorites'],
      ...['favoritesPosition', 'topWinnersTitle', 'customTableNames'],
      ...['faq.blockTitle', 'faq.buttonText', 'faq.mobileLink'],
    ),
  ],
  CmsCustomPage: [
    ...below('cmsPage', 'name', 'showMoreGames'),
    ...below(
      'cmsPage.sections',
      ...['title', 'displayMode', 'updateInterval', 'cardIds', 'cardType', 'topWinnersTitle'],
      ...['topWinnersTable', 'customTableNames', 'bannerIds', 'qabIds', 'categoryIds'],
    ),
  ],
  MobileSectionTabs: ['sectionTabs.iconUrl'],
  BannersById: below('bannersById', ...BANNER),
  BannersPlacement: [
    ...below('bannersPlacement.bannersPlacement.mainBanners', ...BANNER),
    ...below('bannersPlacement.bannersPlacement.lobbyBanners', ...BANNER),
  ],
  CardsById: below('cardsById', ...CARD),
  QabsById: below('qabsById', ...QAB),
  QabsPlacement: below('qabsPlacement.qabsPlacement.mainQabs', ...QAB),
  Ticker: ['ticker.ticker.mobile.tickerColor'],
  HelpCenter: ['helpCenter.helpCenter.sections.icon'],
  GetPopUpConfiguration: below(
    'popUpConfiguration.popUpConfiguration',
    ...['registrationPopUp', 'depositPopUp', 'withdrawalPopUp', 'verificationPopUp'],
  ),

  // The requests of the application's own home
  HomeMainData: [
    ...below('bannersPlacement.bannersPlacement.mainBanners', ...BANNER),
    ...below('bannersPlacement.bannersPlacement.lobbyBanners', ...BANNER),
    ...below('qabsPlacement.qabsPlacement.mainQabs', ...QAB),
  ],
  HomeFederatedData: [
    ...below('getAppConfig.data', 'icons', 'registrationBanner.image'),
    ...below('promoPageBonuses.items', ...BONUS),
    ...below('categoryPlacementv2.categoryPlacement', 'mainCategories.icon', 'searchNavMenuCategory.icon'),
    ...below('providerRankingv2', 'providerList.bigLogo', 'providerWidget.bigLogo'),
  ],
};
