import { createMoneyWorld } from '@test/moneyWorld';
import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { WithdrawalsScreen } from '@/features/cashier';
import { sendWithdrawal } from '../request/sendWithdrawal';

const sandbox = serveFromSandbox();

// Lists that load while the test does something else.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

async function openList() {
  await sandbox.signIn();
  await useProfile.getState().loadProfile();
  await renderScreen({ Withdrawals: WithdrawalsScreen });
}

test('a filter without results keeps its chip and the button for a new withdrawal', async () => {
  await openList();
  const press = async (part: string) => fireEvent.press(await screen.findByTestId(`withdrawals.${part}`));
  const apply = async (...values: string[]) => {
    await screen.findAllByTestId(/^withdrawals\.list\.item/);
    await press('header.filter.button');
    for (const value of values) await press(`filters.panel.filters.item.${value}.checkbox`);
    await press('filters.panel.apply.button');
  };
  await apply('REJECTED');
  await waitFor(() =>
    expect(sandbox.sentOf('getUserFinancialTransactions').at(-1)).toMatchObject({
      input: {
        statuses: ['REJECTED_BY_PAYMENT_SYSTEM', 'REJECTED_BY_SYSTEM', 'REJECTED_BY_OPERATOR', 'REJECTED'],
      },
    }),
  );
  await apply('REJECTED', 'FAILED');
  expect(await screen.findByText('Nothing found')).toBeTruthy();
  expect(within(screen.getByTestId('withdrawals.filters.tags')).getByText('Failed')).toBeTruthy();
  expect(screen.getByTestId('withdrawals.request.button')).toBeEnabled();
});

test('a player without withdrawals, for whom the server has no list, can ask for one', async () => {
  const page = { items: null, page: 1, nextPage: null };
  sandbox.answer({ getUserFinancialTransactions: { data: { getFinTransactions: page } } });
  await openList();
  expect(await screen.findByText(/There are no requests for prize/)).toBeTruthy();
  expect(screen.getByTestId('withdrawals.request.button')).toBeEnabled();
});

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
    expect(seam.state.events).toContainEqual(
      expect.arrayContaining(['appMetrica', 'am_withdraw_requested_sent']),
    );
    expect(await screen.findByText(/1,234\.00/, {}, { timeout: 25_000 })).toBeTruthy();
  },
  40_000,
);
