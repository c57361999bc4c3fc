import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';
import { GetAppConfigDocument } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { beginFirstAnswers, endFirstAnswers } from '@/shared/api/firstAnswers';
import { askAgain } from '@/shared/lib/askAgain';
import { HomeScreen } from '.';
import { refetchHome } from './useHomeV2';

// Failed requests are retried twice before the failure is reported.

const server = serveFromSandbox();
const open = () => renderScreen({ Home: HomeScreen });
const pull = (list: string) =>
  act(async () => screen.getByTestId(list).props.refreshControl.props.onRefresh());

const { logout, expireSession } = useAuth.getState();

const BANNER = 'The jackpot is overdue';
const QUICK_ACTION = 'Live tables';
const BONUS = 'Welcome gift';

/** Apollo keeps failed suspended queries outside of its cache, for half a minute. */
const forgetWaiting = () => Reflect.deleteProperty(apolloClient, Symbol.for('apollo.suspenseCache'));

beforeEach(() => {
  forgetWaiting();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

/** Makes everything stored on the device older. */
function letTimePass(ageMs: number) {
  for (const [key, text] of seam.state.stored) {
    if (!key.startsWith('cms.')) continue;
    const entry = JSON.parse(String(text));
    seam.state.stored.set(key, JSON.stringify({ ...entry, timestamp: entry.timestamp - ageMs }));
  }
}

/** A later start of the application. */
async function restart(ageMs: number) {
  // The page is stored in an idle moment after it has rendered.
  await waitFor(() => expect(seam.state.stored.has('cms.page.v2./')).toBe(true));
  await screen.unmountAsync();
  await apolloClient.clearStore();
  forgetWaiting();
  letTimePass(ageMs);
}

test('a day later and without a network the home stands at once', async () => {
  await open();
  await screen.findByText(BANNER);
  await screen.findByText(QUICK_ACTION);
  await screen.findAllByText(BONUS);

  await restart(24 * 3_600_000);
  server.setSituation('offline');
  await open();
  expect(screen.getByText(BANNER)).toBeTruthy();
  expect(screen.getByText(QUICK_ACTION)).toBeTruthy();
  expect(await screen.findAllByText(BONUS)).toBeTruthy();
});

test('new data is not requested again, old data is refreshed in the background', async () => {
  await open();
  await screen.findByText(BANNER);

  await restart(60_000);
  const before = server.sentOf('CmsPage').length;
  await open();
  expect(server.sentOf('CmsPage')).toHaveLength(before);

  await restart(3 * 3_600_000);
  server.setSituation('edited-home');
  await open();
  expect(screen.getByText(BANNER)).toBeTruthy();
  expect(await screen.findByText('Real tables, real people')).toBeTruthy();
  expect(screen.queryByText(BANNER)).toBeNull();
});

test('a start renders the stored content at once, and the server’s afterwards', async () => {
  await open();
  await screen.findByText(BANNER);
  await restart(60_000);
  beginFirstAnswers();
  await open();
  expect(screen.getByText(BANNER)).toBeTruthy();
  await act(async () => endFirstAnswers());
  expect(screen.getByText(BANNER)).toBeTruthy();

  server.setSituation('edited-home');
  await pull('home-screen.cms');
  expect(await screen.findByText('Real tables, real people')).toBeTruthy();
});

test('a session that ends during the start takes the home with it', async () => {
  await server.signIn();
  await open();
  await screen.findByText(BANNER);
  await restart(60_000);
  beginFirstAnswers();
  await open();
  const before = server.sentOf('CmsPage').length;
  server.setSituation('edited-home');
  await act(logout);
  expect(await screen.findByText('Real tables, real people')).toBeTruthy();
  expect(server.sentOf('CmsPage').length).toBeGreaterThan(before);
});

test('an application that was left open shows changes of the CMS when it comes to the foreground', async () => {
  await open();
  await screen.findByText(BANNER);
  server.setSituation('edited-home');
  await act(async () => askAgain());
  expect(screen.getByText(BANNER)).toBeTruthy();

  letTimePass(3 * 3_600_000);
  await act(async () => askAgain());
  expect(await screen.findByText('Real tables, real people')).toBeTruthy();
  expect(screen.queryByText(QUICK_ACTION)).toBeNull();
});

const serverFault = { data: { bannersById: null }, errors: [{ message: 'Down', path: ['bannersById'] }] };

test.each([
  ['a lost connection', new TypeError('Network request failed')],
  ['a server fault', serverFault],
])(
  'a section that fails by %s does not affect the others, and shows the error until a retry succeeds',
  async (_, failure) => {
    server.answer({ BannersById: failure });
    await open();
    await screen.findByText(QUICK_ACTION);
    const retry = async () => fireEventAsync.press(await screen.findByTestId('cms-section.failed.retry'));
    await retry();
    await screen.findByTestId('cms-section.failed.retry');
    expect(screen.queryByText(BANNER)).toBeNull();
    act(askAgain);
    expect(screen.getByTestId('cms-section.failed')).toBeTruthy();

    server.answer({});
    await retry();
    expect(await screen.findByText(BANNER)).toBeTruthy();
  },
);

test('a refresh shows changes of the CMS; a failed one removes nothing', async () => {
  await open();
  await screen.findByText(BANNER);
  server.setSituation('offline');
  await pull('home-screen.cms');
  expect(screen.getByText(BANNER)).toBeTruthy();

  server.setSituation('edited-home');
  await pull('home-screen.cms');
  expect(await screen.findByText('Real tables, real people')).toBeTruthy();
  expect(screen.queryByText(QUICK_ACTION)).toBeNull();
});

test('without a page in the CMS the application shows its own home, until there is one', async () => {
  server.setSituation('plain-home');
  await open();
  expect(await screen.findByTestId('home-screen')).toBeTruthy();
  await screen.findAllByText(BONUS);
  const requests = ['HomeMainData', 'HomeFederatedData', 'BannersPlacement', 'ProviderRanking'];
  expect(requests.map((name) => server.sentOf(name).length)).toEqual([1, 1, 0, 0]);
  server.setSituation('');
  await pull('home-screen');
  expect(await screen.findByTestId('home-screen.cms')).toBeTruthy();
});

test('a refresh of the application’s own home renews the bonuses although another part lacks a field', async () => {
  server.setSituation('plain-home');
  await open();
  await screen.findByTestId('home.mini-bonuses');
  server.setSituation('plain-home,gap:HomeFederatedData=bigLogo,empty:promoPageBonuses');
  await pull('home-screen');
  await waitFor(() => expect(screen.queryByTestId('home.mini-bonuses')).toBeNull(), { timeout: 30_000 });

  // A network that has just lost one request gets no other.
  const before = server.sentOf('promoPageBonuses').length;
  server.setSituation('plain-home,offline:HomeFederatedData');
  await act(refetchHome);
  expect(server.sentOf('promoPageBonuses')).toHaveLength(before);
});

test.each<[string, boolean, () => Promise<void>]>([
  ['a visitor signs in', false, () => server.signIn()],
  ['a player signs out', true, logout],
  ['a session expires', true, expireSession],
  ['the player changes', true, () => server.signIn('migrated@demo.test')],
])('%s while the first page is held back: the next one gets his own', async (_, isPlayer, change) => {
  if (isPlayer) await act(async () => server.signIn());
  let answerLate = (_page: object) => {};
  server.answer({
    CmsPage: new Promise<object>((resolve) => {
      answerLate = resolve;
    }),
  });
  await open();
  // Then the screen itself waits for the page.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 1_100)));
  server.answer({});
  await act(change);
  expect(await screen.findByText(BANNER)).toBeTruthy();
  await act(async () => answerLate({ data: { cmsPage: null } }));
  expect(screen.getByText(BANNER)).toBeTruthy();
});

test('after a first start without a network the error stays until the home loads by itself', async () => {
  server.setSituation('offline');
  await open();
  await screen.findByTestId('home-screen.error');
  act(askAgain);
  expect(screen.getByTestId('home-screen.error')).toBeTruthy();
  server.setSituation('');
  await act(async () => askAgain());
  expect(await screen.findByTestId('home-screen.cms')).toBeTruthy();
});

test('a server that never answers is waited for half a minute, including the fallback’s requests', async () => {
  await apolloClient.query({ query: GetAppConfigDocument });
  globalThis.fetch = () => new Promise(() => {});
  jest.useFakeTimers();
  const opened = open();
  await jest.advanceTimersByTimeAsync(0);
  await opened;
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(screen.queryByTestId('home-screen.error')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  expect(screen.getByTestId('home-screen.error')).toBeTruthy();
});

const HOME_COPY = 'cms.page.v2./';

/** The device has a page that begins with this section. */
async function storePageWith(type: string, changes: object) {
  await open();
  await waitFor(() => expect(seam.state.stored.has(HOME_COPY)).toBe(true));
  await restart(0);
  const entry = JSON.parse(String(seam.state.stored.get(HOME_COPY)));
  const section = entry.data.cmsPage.sections.find((one: { type: string }) => one.type === type);
  Object.assign(section, { sort: -1, ...changes });
  seam.state.stored.set(HOME_COPY, JSON.stringify(entry));
}

test('a stored page that fails to render is deleted, and the home continues without it', async () => {
  await storePageWith('faq', {
    faq: { __typename: 'CmsFaq', blockTitle: 5, buttonText: '', mobileLink: '', questions: [] },
  });
  await open();
  expect(await screen.findByTestId('home-screen')).toBeTruthy();
  expect(seam.state.stored.has(HOME_COPY)).toBe(false);
  await pull('home-screen');
  expect(await screen.findByTestId('home-screen.cms')).toBeTruthy();
});

test('an invalid item of the footer is left out alone', async () => {
  const items = [
    { id: '1', name: 'Introduction Text', enabled: true, text: { en: 'Play for fun' } },
    { id: '2', name: 'Support', enabled: true, text: 'Write to us' },
  ];
  server.answer({ getAppFooter: { data: { footer: { appFooter: JSON.stringify(items) } } } });
  await open();
  expect(await screen.findByText('Write to us')).toBeTruthy();
  expect(screen.getByTestId('home-screen.cms')).toBeTruthy();
});

test('accepting a bonus on the home reloads the bonuses and nothing else', async () => {
  await server.signIn();
  await open();
  const strip = await screen.findByTestId('home.mini-bonuses');
  await fireEventAsync.press(within(strip).getByText('50 free spins'));
  const apply = await screen.findByTestId('promoModal.apply');
  const page = ['CmsPage', 'BannersById', 'CardsById', 'QabsById', 'CategoriesById', 'GetGamesByCategory'];
  const count = () => page.map((name) => server.sentOf(name).length);
  const before = count();
  await fireEventAsync.press(apply);
  expect(await screen.findByText('Bonus successfully applied')).toBeTruthy();
  expect(screen.getByTestId('promoModal')).toBeTruthy();
  expect(count()).toEqual(before);
  expect(server.sentOf('promoPageBonuses').length).toBeGreaterThan(1);
});

test('the chosen tab of games is still chosen after the player has been elsewhere', async () => {
  await storePageWith('tabs', {});
  await open();
  await fireEventAsync.press(await screen.findByTestId('cms-tabs.tab.slots'));
  await screen.findByTestId('cms-tabs.content.slots');
  await screen.unmountAsync();
  await open();
  expect(await screen.findByTestId('cms-tabs.content.slots')).toBeTruthy();
});
