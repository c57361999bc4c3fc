import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { settle } from '@test/server';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Text } from 'react-native';
import { GetAppConfigDocument } from '@/entities/app-config';
import { useBannerStore } from '@/entities/banner';
import { useGamesByCategoryStore, useProvidersStore } from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { useQabsStore } from '@/entities/qab';
import { DepositScreen, WithdrawalRequestScreen } from '@/features/cashier';
import { GamesLobbyScreen, PlayScreen } from '@/features/games';
import { HelpCenterScreen } from '@/features/help-center';
import { CasinoBetScreen, TransactionsHistoryScreen } from '@/features/history';
import { MenuScreen } from '@/features/menu';
import { PromoScreen } from '@/features/promo';
import { ResponsibleGaming } from '@/features/responsible-gaming';
import { SportScreen } from '@/features/sportsbook';
import { apolloClient } from '@/shared/api';
import { askAgain } from '@/shared/lib/askAgain';
import { SiteMaintenanceGuard } from './maintenance-guard/SiteMaintenanceGuard';
import { AppVersionGuardWrapper } from './version-guard';

const sandbox = serveFromSandbox();
const PATIENCE = { timeout: 20_000 };

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

const guarded = (Guard: ComponentType<{ children: ReactNode }>) => () => (
  <Guard>
    <Text>the application</Text>
  </Guard>
);
const ClosedSite = guarded(SiteMaintenanceGuard);
const OutdatedPackage = guarded(AppVersionGuardWrapper);

const DEPOSIT = 'deposit.submit';
const WITHDRAWAL = 'withdrawal.amount';
const TRANSACTIONS = /^transactions\.history\.list\.item/;
const BETS = /^bets\.casino\.list\.item/;

test.each<[string, ComponentType, string | RegExp]>([
  ['Profile=middleName', DepositScreen, DEPOSIT],
  ['Profile=kycAddress', WithdrawalRequestScreen, WITHDRAWAL],
  ['Profile=kycDuplicateAccounts', DepositScreen, DEPOSIT],
  ['Profile=balance', WithdrawalRequestScreen, 'withdrawal.error'],
  ['DepositPaymentMethods=paymentGuideId', DepositScreen, DEPOSIT],
  ['DepositPaymentMethods=0.minLimit', DepositScreen, 'deposit.error'],
  ['WithdrawalPaymentMethods=amountPreset', WithdrawalRequestScreen, WITHDRAWAL],
  ['GetPaymentFormConfig=amountPreset', DepositScreen, DEPOSIT],
  ['GetPaymentFormConfig=withdrawal.termsAndConditions', DepositScreen, DEPOSIT],
  ['GetPaymentFormConfig=deposit.termsAndConditions', DepositScreen, 'deposit.error'],
  ['GetPaymentFormConfig=deposit.termsAndConditions', WithdrawalRequestScreen, WITHDRAWAL],
  ['GetBankAccounts=canAddBankAccount', WithdrawalRequestScreen, 'withdrawal.bankAccount.card'],
  ['getUserFinancialTransactions=walletTxId', TransactionsHistoryScreen, TRANSACTIONS],
  ['getUserFinancialTransactions=1.amount', TransactionsHistoryScreen, /error/],
  ['GetCasinoBets=pageSize', CasinoBetScreen, BETS],
  ['GetGamesByCategory=total', GamesLobbyScreen, /\.title\.show$/],
  ['promoPageBonuses=wager', PromoScreen, /^promoCard/],
  ['GetSportsbookSession=currency', SportScreen, 'sport-screen.webview'],
  ['GetMaintenanceStatus=withdrawalDisabled,maintenance-site', ClosedSite, 'maintenance.retry'],
  ['GetMobileUpdates=otaUpdates,update-mandatory', OutdatedPackage, 'appUpdate.update'],
])('with a gap at %s the player finds what he can use', async (gap, Screen, expected) => {
  await sandbox.signIn();
  sandbox.setSituation(`gap:${gap}`);
  await useProfile.getState().loadProfile();
  await renderScreen({ Screen });
  expect((await screen.findAllByTestId(expected, {}, PATIENCE)).length).toBeGreaterThan(0);
});

const GAME = 'playScreen.webview';
const reloadGames = () => useGamesByCategoryStore.getState().refetch('popular', 10);
const reloadConfig = () => apolloClient.refetchQueries({ include: [GetAppConfigDocument] });

test.each<[string, ComponentType, string, () => Promise<unknown>]>([
  ['GetGamesByCategory=externalId', PlayScreen, GAME, reloadGames],
  ['GetGamesByCategory=aggregator', PlayScreen, GAME, reloadGames],
  ['GetAppConfig=sportsbook', SportScreen, 'sport-screen.webview', reloadConfig],
])('a later gap at %s closes and restarts nothing', async (gap, Screen, testID, reload) => {
  await sandbox.signIn();
  await renderScreen({ Screen }, { params: { slug: 'hen-house-holdem' } });
  const page = await screen.findByTestId(testID, {}, PATIENCE);
  const { source } = page.props;
  sandbox.setSituation(`gap:${gap}`);
  await act(async () => void (await reload().catch(() => {})));
  await settle();
  expect(screen.getByTestId(testID).props.source).toEqual(source);
});

test.each<[string, string, ComponentType, string | RegExp]>([
  ['GetAppConfig', 'getAppConfig', ResponsibleGaming, 'responsibleGaming.selfExclusion.submit'],
  ['SideMenuSettings', 'sideMenuSettings', MenuScreen, /^menu\.item/],
  ['HelpCenter', 'helpCenter', HelpCenterScreen, /^helpCenter\.section/],
  ['DepositPaymentMethods', 'getDepositPaymentMethods', DepositScreen, DEPOSIT],
  ['WithdrawalPaymentMethods', 'getWithdrawalPaymentMethods', WithdrawalRequestScreen, WITHDRAWAL],
])('null in place of a later %s removes nothing', async (operation, field, Screen, expected) => {
  await sandbox.signIn();
  await useProfile.getState().loadProfile();
  await renderScreen({ Screen });
  const before = await screen.findAllByTestId(expected, {}, PATIENCE);
  sandbox.answer({ [operation]: { data: { [field]: null } } });
  await act(async () => void (await apolloClient.refetchQueries({ include: [operation] }).catch(() => {})));
  await settle();
  expect(screen.queryAllByTestId(expected)).toHaveLength(before.length);
});

test('the player keeps the address that a later profile lacks', async () => {
  await sandbox.signIn();
  const before = await useProfile.getState().loadProfile();
  sandbox.setSituation('gap:Profile=kycAddress');
  expect(before?.kycAddress).toBeTruthy();
  expect(await useProfile.getState().loadProfile()).toEqual(before);
});

test('after a restart, a refresh that lacks a title takes it from no banner', async () => {
  const { refetch } = useBannerStore.getState();
  const titles = () => useBannerStore.getState().mainBanners.map(({ title }) => title);
  await refetch();
  const before = titles();
  expect(before[0]).toBeTruthy();
  await apolloClient.clearStore();
  sandbox.setSituation('gap:BannersPlacement=title');
  await refetch();
  expect(titles()).toEqual(before);
  expect(seam.state.stored.get('banner.timestamp')).toBe('0');
});

test('a new banner without a picture does not show the conditions of the one that had its id', async () => {
  const { refetch } = useBannerStore.getState();
  const texts = () => useBannerStore.getState().mainBanners.map(({ customContent }) => customContent);
  await refetch();
  const before = texts();
  useBannerStore.setState(({ mainBanners }) => ({
    mainBanners: mainBanners.map((banner) => ({ ...banner, title: 'Old', customContent: '10 € at least' })),
  }));
  sandbox.setSituation('gap:BannersPlacement=image');
  await refetch();
  expect(texts()).toEqual(before);
});

test('a player whose address the server can’t tell enters it once before his deposit', async () => {
  sandbox.setCountry('AU');
  await sandbox.signIn();
  sandbox.setSituation('gap:Profile=kycAddress');
  await useProfile.getState().loadProfile();
  await renderScreen({ DepositScreen });
  const field = (name: string) => screen.findByTestId(`completeProfile.${name}`, {}, PATIENCE);
  for (const [name, text] of Object.entries({
    city: 'Geelong',
    street: 'Garden Street 12',
    postcode: '3220',
  }))
    await fireEvent.changeText(await field(`field.${name}`), text);
  const save = await field('save');
  await waitFor(() => expect(save).toBeEnabled());
  fireEvent.press(save);
  expect(await screen.findByTestId('deposit.submit', {}, PATIENCE)).toBeOnTheScreen();
});

test('a list without one of its entries is shown, stored as an old one, and asked for again until it is whole', async () => {
  const { loadWithCache } = useProvidersStore.getState();
  const shown = () => useProvidersStore.getState().providers.length;
  sandbox.setSituation('gap:ProviderRanking=providerList.1.provider');
  await Promise.all([loadWithCache(), useQabsStore.getState().loadWithCache()]);
  const before = shown();
  expect(before).toBeGreaterThan(1);
  expect(seam.state.stored.get('providers.v2.timestamp')).toBe('0');
  expect(useQabsStore.getState().error).toBe(false);

  sandbox.setSituation('');
  askAgain();
  await waitFor(() => expect(shown()).toBe(before + 1));
  expect(Number(seam.state.stored.get('providers.v2.timestamp'))).toBeGreaterThan(0);
});
