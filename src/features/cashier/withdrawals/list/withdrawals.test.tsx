import { createMoneyWorld } from '@test/moneyWorld';
import { renderScreen } from '@test/screens';
import { act, screen } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { WithdrawalsScreen } from '@/features/cashier';
import { sendWithdrawal } from '../request/sendWithdrawal';

test.each([
  ['whose answer comes after the player has left its form', ''],
  ['that the server lists late', 'late-withdrawals'],
])(
  'a withdrawal %s appears in the open list',
  async (_what, situation) => {
    const world = createMoneyWorld('IN', [], situation);
    const { accessToken, refreshToken } = world.signIn('player@demo.test');
    await act(async () => void (await useAuth.getState().setTokenAfterAuth(accessToken, refreshToken)));
    await renderScreen({ Withdrawals: WithdrawalsScreen });
    await screen.findByTestId('withdrawals.request.button', {}, { timeout: 8_000 });
    expect(screen.queryByText(/1,234\.00/)).toBeNull();

    await act(async () => {
      await sendWithdrawal({
        amount: 123_400,
        currency: 'INR',
        paymentMethodId: 'withdrawal-bank',
        paymentMethod: 'bank',
        account: {},
      });
    });
    expect(await screen.findByText(/1,234\.00/, {}, { timeout: 25_000 })).toBeTruthy();
  },
  40_000,
);
