import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { WithdrawalCancelScreen, WithdrawalsScreen } from '@/features/cashier';
import { ProfileStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { takeBackWithdrawal } from './takeBackWithdrawal';

const sandbox = serveFromSandbox();

const CANCELLED = 'Transaction successfully canceled';
const FAILED = 'Failed to cancel transaction';

const UNKNOWN = /There is no answer yet/;

async function open() {
  await sandbox.signIn();
  await useProfile.getState().loadProfile();
  await renderScreen({
    [ProfileStackRoutes.Withdrawal]: WithdrawalsScreen,
    [ProfileStackRoutes.WithdrawalCancel]: WithdrawalCancelScreen,
  });
  fireEvent.press(await screen.findByTestId('withdrawals.list.item.500100.cancel.button'));
  return screen.findByTestId('withdrawalCancel.confirm');
}

test.each([
  ['cancelled', '', CANCELLED, true],
  ['cancelled, though the answer got lost', 'lost:cancelWithdrawal', CANCELLED, true],
  ['cancelled later than a proxy waits', 'broken:cancelWithdrawal=3', CANCELLED, true],
  ['refused', 'refused:cancelWithdrawal=wallet.errors.can_not_cancel_withdrawal', FAILED, true],
  ['perhaps cancelled', 'fails:cancelWithdrawal', UNKNOWN, false],
])(
  'a withdrawal is %s',
  async (_what, situation, told, leads) => {
    const confirm = await open();
    sandbox.setSituation(situation);
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    expect(await screen.findByText(told, {}, { timeout: 8_000 })).toBeTruthy();
    await waitFor(() => expect(!screen.queryByTestId('withdrawalCancel.confirm')).toBe(leads));
    expect(sandbox.sentOf('cancelWithdrawal')).toEqual([{ withdrawalId: 88_001 }]);
  },
  12_000,
);

test('a player who has gone back learns that his withdrawal is cancelled, and sees it in the list', async () => {
  const confirm = await open();
  sandbox.setSituation('slow:cancelWithdrawal=1');
  fireEvent.press(confirm);
  await waitFor(() => expect(sandbox.sentOf('cancelWithdrawal')).toHaveLength(1));
  await act(async () => rootNavigationRef.goBack());
  expect(screen.getByTestId('withdrawals.list.item.500100.cancel.button')).toBeOnTheScreen();
  await screen.findByText(CANCELLED, {}, { timeout: 8_000 });
  await waitFor(() => expect(screen.queryByTestId('withdrawals.list.item.500100.cancel.button')).toBeNull());
}, 12_000);

test('a press after an unknown outcome looks first, and takes no refusal for the end', async () => {
  const confirm = await open();
  sandbox.setSituation('lost:cancelWithdrawal=9');
  fireEvent.press(confirm);
  await screen.findByText(UNKNOWN, {}, { timeout: 8_000 });
  sandbox.setSituation('refused:cancelWithdrawal=wallet.errors.can_not_cancel_withdrawal');
  fireEvent.press(confirm);
  expect(await screen.findByText(CANCELLED, {}, { timeout: 8_000 })).toBeTruthy();
  expect(screen.queryByText(FAILED)).toBeNull();
}, 20_000);

test('a second press sends nothing once another player has the phone', async () => {
  await sandbox.signIn();
  jest.useFakeTimers();
  sandbox.answer({ cancelWithdrawal: new TypeError(), getUserFinancialTransactions: new TypeError() });
  for (const isLeft of [false, true]) {
    const outcome = takeBackWithdrawal(88_001);
    if (isLeft) void useAuth.getState().logout();
    await jest.advanceTimersByTimeAsync(20_000);
    await expect(outcome).resolves.toBe('unknown');
  }
  expect(sandbox.sentOf('cancelWithdrawal')).toHaveLength(1);
});
