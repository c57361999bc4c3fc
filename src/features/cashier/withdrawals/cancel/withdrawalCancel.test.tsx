import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { WithdrawalCancelScreen, WithdrawalsScreen } from '@/features/cashier';
import { ProfileStackRoutes } from '@/navigation/routes';

const sandbox = serveFromSandbox();

const CANCELLED = 'Transaction successfully canceled';
const FAILED = 'Failed to cancel transaction';

test.each([
  ['cancelled', '', CANCELLED, true],
  ['cancelled, though the answer got lost', 'lost:cancelWithdrawal', CANCELLED, true],
  ['refused', 'refused:cancelWithdrawal=wallet.errors.can_not_cancel_withdrawal', FAILED, true],
  ['kept by a fault of the server: the same press works again', 'fails:cancelWithdrawal', FAILED, false],
  [
    'in a state that nobody knows',
    'lost:cancelWithdrawal,fails:getUserFinancialTransactions',
    /There is no answer yet/,
    false,
  ],
])('a withdrawal is %s', async (_what, situation, told, leads) => {
  await sandbox.signIn();
  await useProfile.getState().loadProfile();
  await renderScreen({
    [ProfileStackRoutes.Withdrawal]: WithdrawalsScreen,
    [ProfileStackRoutes.WithdrawalCancel]: WithdrawalCancelScreen,
  });
  fireEvent.press(await screen.findByTestId('withdrawals.list.item.500100.cancel.button'));
  const confirm = await screen.findByTestId('withdrawalCancel.confirm');
  sandbox.setSituation(situation);
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(await screen.findByText(told, {}, { timeout: 8_000 })).toBeTruthy();
  await waitFor(() => expect(!screen.queryByTestId('withdrawalCancel.confirm')).toBe(leads));
  expect(sandbox.sentOf('cancelWithdrawal')).toEqual([{ withdrawalId: 88_001 }]);
});
