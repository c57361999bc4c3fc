import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { DepositGateScreen, WithdrawalGateScreen } from '@/features/cashier';
import { PlayScreen } from '@/features/games';
import {
  DepositStackRoutes,
  MainStackRoutes,
  ProfileStackRoutes,
  rootNavigationRef,
} from '@/navigation/routes';

const sandbox = serveFromSandbox();

const Other = (name: string) => () => <View testID={name} />;
const SITE = 'https://site.example';

/** Opens a form above an embedded page. Returns what the page calls before it loads an address. */
async function leave(Page: ComponentType, params: object, id: string) {
  await sandbox.signIn();
  await renderScreen({
    [MainStackRoutes.TabBar]: Other('tabs'),
    [ProfileStackRoutes.Withdrawal]: Other('withdrawals'),
    [DepositStackRoutes.Response]: Other('result'),
    Page,
    Form: Other('form'),
  });
  await goTo('Page', params);
  const { shouldLoad } = (await screen.findByTestId(id)).props;
  await goTo('Form');
  return (url: string) => act(async () => void shouldLoad(url, true));
}
const comeBack = () => act(async () => rootNavigationRef.goBack());

test.each<[string, ComponentType, object, string, string, string]>([
  ['game', PlayScreen, { slug: 'hen-house-holdem' }, 'playScreen.webview', '/games', 'tabs'],
  ['deposit', DepositGateScreen, { url: SITE }, 'depositGate.page', '/deposit_success', 'result'],
  ['withdrawal', WithdrawalGateScreen, { url: SITE }, 'withdrawalGate.page', '/withdrawal_fail', 'tabs'],
])(
  'a %s that ends while its player is elsewhere closes when he is back',
  async (_, Page, params, id, path, next) => {
    const load = await leave(Page, params, id);
    await load(`${SITE}${path}`);
    expect(rootNavigationRef.getCurrentRoute()?.name).toBe('Form');
    await comeBack();
    expect(screen.getByTestId(next)).toBeTruthy();
    expect(screen.queryByTestId(id)).toBeNull();
  },
);

test('a payment application opens when its player is back on the payment page', async () => {
  const load = await leave(DepositGateScreen, { url: SITE }, 'depositGate.page');
  await load('upi://pay');
  await load('upi://pay');
  expect(seam.state.openedUrls).toEqual([]);
  await comeBack();
  expect(seam.state.openedUrls).toEqual(['upi://pay']);
});
