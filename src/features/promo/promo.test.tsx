import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { ServerProviders, serveFromSandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { PromoItem } from '@/entities/bonus';
import { useAuth } from '@/entities/session';
import { TabBarRoutes } from '@/navigation/routes';
import { SkeletonProvider, ToastHost } from '@/shared/ui';
import { PromoScreen } from '.';
import { getContentStatus } from './details/getContentStatus';
import { resolvePromoDeepLinkItem } from './resolvePromoDeepLinkItem';

const sandbox = serveFromSandbox();
const Tab = createBottomTabNavigator();

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

function open(params?: object) {
  render(
    <ServerProviders>
      <SkeletonProvider>
        <SafeAreaProvider initialMetrics={metrics}>
          <NavigationContainer>
            <Tab.Navigator>
              <Tab.Screen name={TabBarRoutes.Promo} component={PromoScreen} initialParams={params} />
            </Tab.Navigator>
          </NavigationContainer>
          <ToastHost />
        </SafeAreaProvider>
      </SkeletonProvider>
    </ServerProviders>,
  );
}

/** A lost connection is retried several times. */
const UNKNOWN = 'There is no answer yet. Refresh the list to see where your bonus stands.';
const PATIENCE = { timeout: 20_000 };

const details = () => screen.findByTestId('promoModal');
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

beforeEach(() => useAuth.getState().logout());

test.each([
  ['accepted', '', 'Bonus successfully applied', 'Awaiting Free Spins'],
  ['accepted, with the answer lost', 'lost:ApplyBonus', 'Bonus successfully applied', 'Awaiting Free Spins'],
  ['refused', 'refused:ApplyBonus=wallet.errors.unknown', 'Error accepting bonus', 'Available'],
  ['not answered, while the list can be read', 'offline:ApplyBonus', UNKNOWN, 'Available'],
  ['given up by a proxy', 'broken:ApplyBonus=60', UNKNOWN, 'Available'],
  ['sent into a dead network', 'offline:ApplyBonus,offline:promoPageBonuses', UNKNOWN, 'Available'],
])('a bonus that a link opens is %s', async (_, situation, toast, status) => {
  await sandbox.signIn();
  open({ playerBonusId: '9002' });
  await details();
  sandbox.setSituation(situation);
  press('promoModal.apply');
  press('promoModal.apply');

  expect(await screen.findByText(toast, {}, PATIENCE)).toBeTruthy();
  expect(sandbox.sentOf('ApplyBonus')).toEqual([{ bonusId: 503, userBonusId: 9002 }]);
  expect(await within(await details()).findByText(status)).toBeTruthy();
});

test('a bonus that is given up leaves the details and moves to the finished ones', async () => {
  await sandbox.signIn();
  open({ playerBonusId: '9003' });
  await details();
  press('promoModal.cancel');
  press('promoModal.keep');
  expect(screen.queryByTestId('promoModal.confirmation')).toBeNull();
  press('promoModal.cancel');
  press('promoModal.confirmCancel');
  expect(await screen.findByText('Bonus successfully cancelled', {}, PATIENCE)).toBeTruthy();
  await waitFor(() => expect(screen.queryByTestId('promoModal')).toBeNull());
});

test('a list that fails to load does not count as empty, and can be retried', async () => {
  sandbox.answer({ promoPageBonuses: { data: { promoPageBonuses: null } } });
  open();
  const retry = await screen.findByTestId('promo-screen.error.retry');
  sandbox.answer({});
  fireEvent.press(retry);
  expect(await screen.findByText('Welcome gift')).toBeTruthy();
});

test.each([
  [{ playerBonusId: ' 42 ', campaignId: 'b' }, 'UserBonus 42'],
  [{ playerBonusId: '43', campaignId: 'b' }, undefined],
  [{ playerBonusId: '4.5', campaignId: 'b' }, 'Bonus 42'],
  [{ playerBonusId: 'mine', campaignId: 'B' }, undefined],
  [{ campaignId: 'a' }, 'UserBonus 42'],
  [{}, undefined],
])('the link %p means %s', (link, expected) => {
  const items = [
    { __typename: 'Bonus', id: 42, campaignId: 'b' },
    { __typename: 'UserBonus', id: 42, campaignId: 'a' },
  ] as PromoItem[];
  const item = resolvePromoDeepLinkItem({ items, ...link });
  expect(item && `${item.__typename} ${item.id}`).toBe(expected);
});

test.each([
  [{ type: 'Welcome', isAuth: false }, 'AVAILABLE'],
  [{ type: 'Welcome', isAuth: true }, undefined],
  [{ status: 'PENDING', isAuth: true }, 'PENDING'],
  [{ status: 'AWAITING_FS', deposit: true, isAuth: true }, 'PENDING'],
  [{ status: 'AWAITING_FS', isAuth: true }, 'AVAILABLE'],
])('%p shows the text for %s', (bonus, status) => {
  expect(getContentStatus({ type: null, deposit: false, ...bonus })).toBe(status);
});
