import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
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

test.each<[string, ComponentType, object, string, string, string]>([
  ['game', PlayScreen, { slug: 'hen-house-holdem' }, 'playScreen.webview', '/games', 'tabs'],
  ['deposit', DepositGateScreen, { url: SITE }, 'depositGate.page', '/deposit_success', 'result'],
  ['withdrawal', WithdrawalGateScreen, { url: SITE }, 'withdrawalGate.page', '/withdrawal_fail', 'tabs'],
])(
  'a %s that ends while its player is elsewhere closes when he is back',
  async (_, Page, params, id, path, next) => {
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
    await act(async () => void shouldLoad(`${SITE}${path}`, true));
    expect(rootNavigationRef.getCurrentRoute()?.name).toBe('Form');

    await act(async () => rootNavigationRef.goBack());
    expect(screen.getByTestId(next)).toBeTruthy();
    expect(screen.queryByTestId(id)).toBeNull();
  },
);
