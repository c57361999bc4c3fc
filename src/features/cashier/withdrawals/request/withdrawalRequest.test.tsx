import { StackActions } from '@react-navigation/native';
import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WithdrawalRequestScreen } from '@/features/cashier';
import { ProfileStackRoutes, rootNavigationRef } from '@/navigation/routes';

const sandbox = serveFromSandbox();

// Pictures, and a profile that is polled while the test runs.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

async function open(situation = '', params?: object) {
  await sandbox.signIn();
  sandbox.setSituation(situation);
  await renderScreen(
    {
      [ProfileStackRoutes.Withdrawal]: () => <Text>The list</Text>,
      [ProfileStackRoutes.WithdrawalRequest]: WithdrawalRequestScreen,
    },
    { initial: ProfileStackRoutes.WithdrawalRequest, params },
  );
}

async function fill(amount: string) {
  fireEvent.changeText(await screen.findByTestId('withdrawal.amount', {}, { timeout: 5_000 }), amount);
  await screen.findByTestId('withdrawal.bankAccount.card');
  await waitFor(() => expect(screen.getByTestId('withdrawal.submit')).toBeEnabled());
}

function pressTwice() {
  fireEvent.press(screen.getByTestId('withdrawal.submit'));
  fireEvent.press(screen.getByTestId('withdrawal.submit'));
}

const SENT = 'Withdrawal request has been sent';

test.each([
  ['made', '', SENT, true, 1],
  ['made, though the answer got lost', 'lost:createWithdrawal', SENT, true, 1],
  ['made later than a proxy waits', 'broken:createWithdrawal=2', SENT, true, 1],
  ['accepted and not listed yet', 'late-withdrawals', 'Withdrawal request is being processed', true, 1],
  ['perhaps made', 'lost:createWithdrawal,late-withdrawals', /There is no answer yet/, false, 1],
  [
    'refused',
    'refused:createWithdrawal=wallet.errors.no_successful_deposits',
    /please make at least one deposit first/,
    false,
    0,
  ],
  [
    'refused with its token',
    'refused:createWithdrawal=common.errors.access_token_expired',
    /^Something went wrong/,
    false,
    0,
  ],
  [
    'accepted while there is no list',
    'fails:getUserFinancialTransactions',
    'Withdrawal request is being processed',
    true,
    1,
  ],
])(
  'a withdrawal is %s',
  async (_what, situation, told, leads, made) => {
    await open();
    await fill('2000');
    sandbox.setSituation(situation);
    pressTwice();
    expect(await screen.findByText(told, {}, { timeout: 12_000 })).toBeTruthy();
    expect(!!screen.queryByText('The list')).toBe(leads);
    expect(sandbox.ledger()).toHaveLength(made);
  },
  20_000,
);
test.each([
  ['has to complete it', 'withdrawal-page,slow:createWithdrawal=1', 'Complete Withdrawal'],
  ['is not answered', 'lost:createWithdrawal,late-withdrawals', /There is no answer yet/],
])(
  'a player who has left a withdrawal learns that he %s',
  async (_what, situation, told) => {
    await open();
    await fill('2000');
    sandbox.setSituation(situation);
    pressTwice();
    await waitFor(() => expect(sandbox.sentOf('createWithdrawal')).toHaveLength(1));
    await act(async () => rootNavigationRef.dispatch(StackActions.replace(ProfileStackRoutes.Withdrawal)));
    expect(await screen.findByText(told, {}, { timeout: 8_000 })).toBeTruthy();
  },
  20_000,
);

test('a player who looks at something else meanwhile learns at once that his withdrawal is on its way', async () => {
  await open();
  await fill('2000');
  sandbox.setSituation('late:createWithdrawal=1');
  pressTwice();
  await act(async () => rootNavigationRef.dispatch(StackActions.push(ProfileStackRoutes.Withdrawal)));
  expect(await screen.findByText(SENT, {}, { timeout: 8_000 })).toBeTruthy();
});

test('statistics learn that the server has declined a withdrawal, though it gives no reason', async () => {
  await open('declined:createWithdrawal');
  await fill('2000');
  pressTwice();
  const reason = 'Something went wrong. Please, try again later';
  await screen.findByText(reason);
  expect(seam.state.events).toContainEqual(['appMetrica', 'am_withdraw_requested_sent', { failed: reason }]);
});

test('a withdrawal that never arrived is not taken for an earlier one when there was no list before', async () => {
  await open('fails:getUserFinancialTransactions');
  // The player's history has withdrawals of this amount.
  await fill('2000');
  sandbox.setSituation('offline:createWithdrawal,fails:getUserFinancialTransactions');
  pressTwice();
  await waitFor(() => expect(sandbox.sentOf('createWithdrawal')).toHaveLength(1));
  sandbox.setSituation('');
  expect(await screen.findByText(/There is no answer yet/, {}, { timeout: 8_000 })).toBeTruthy();
}, 20_000);

test.each([
  ['fee-always', '2030', '₹ 1,928.00'],
  ['fee-exhausted', '2010', '₹ 1,909.00'],
])(
  'with %s the player gets what he was shown of %s',
  async (situation, amount, shown) => {
    await open(situation);
    await fill(amount);
    const received = await screen.findByTestId('withdrawal.amountToReceive');
    expect(received).toHaveTextContent(shown.replace(' ', '\u00a0'));
    pressTwice();
    await screen.findByText(SENT, {}, { timeout: 8_000 });
    const [paid] = sandbox.ledger();
    expect(((paid?.amount ?? 0) - (paid?.fee ?? 0)) / 100).toBe(Number(shown.replace(/[^\d.]/g, '')));
  },
  20_000,
);

test('a fee that has risen meanwhile sends nothing until the player presses again', async () => {
  await open('fee-none');
  await fill('2000');
  sandbox.setSituation('fee-always');
  pressTwice();
  await screen.findByText(/^The fee has changed/);
  expect(sandbox.ledger()).toEqual([]);
  expect(screen.getByTestId('withdrawal.amountToReceive')).toHaveTextContent('₹\u00a01,900.00');
  pressTwice();
  await screen.findByText(SENT, {}, { timeout: 8_000 });
  expect(sandbox.ledger()).toMatchObject([{ amount: 200_000, fee: 10_000 }]);
}, 20_000);

test.each([
  ['that arrives with the press is shown before anything is sent', 'fee-always', 0],
  ['that takes long is waited for', 'fee-always,slow:GetWithdrawalFeeDetails=4', 0],
  ['that nobody tells holds nothing up', 'fails:GetWithdrawalFeeDetails', 1],
])(
  'a fee %s',
  async (_what, situation, sent) => {
    await open('fails:GetWithdrawalFeeDetails');
    await fill('2000');
    sandbox.setSituation(situation);
    pressTwice();
    expect(
      await screen.findByText(sent ? SENT : /^The fee has changed/, {}, { timeout: 12_000 }),
    ).toBeTruthy();
    expect(sandbox.ledger()).toHaveLength(sent);
  },
  20_000,
);

test.each([
  ['blocking-bonus', 'Withdrawal is not available when the bonus is active.'],
  ['maintenance-withdrawal', 'WITHDRAWAL SERVICES TEMPORARILY UNAVAILABLE'],
  ['empty:WithdrawalPaymentMethods', 'WITHDRAWAL SERVICES TEMPORARILY UNAVAILABLE'],
  ['fails:WithdrawalPaymentMethods', 'Unable to load content. Please try again.'],
  ['fails:GetBankAccounts', 'Unable to load content. Please try again.'],
])(
  '%s is shown in place of the form',
  async (situation, told) => {
    await open(situation);
    expect(await screen.findByText(told, {}, { timeout: 8_000 })).toBeTruthy();
    expect(screen.queryByTestId('withdrawal.submit')).toBeNull();
  },
  12_000,
);

test('slow bonuses do not keep the player from the form', async () => {
  await open('slow:activeUserBonuses=20');
  await fill('2000');
}, 12_000);

test('an account that was just added and is never listed leaves its place to another one', async () => {
  await open('', { createdBankAccountId: '999' });
  await screen.findByTestId('withdrawal.bankAccount');
  expect(screen.queryByTestId('withdrawal.bankAccount.card')).toBeNull();
  expect(await screen.findByTestId('withdrawal.bankAccount.card', {}, { timeout: 15_000 })).toBeTruthy();
}, 20_000);

test('an answer that tells nothing of bank accounts does not ask the player to add one', async () => {
  sandbox.answer({ GetBankAccounts: { data: { getBankAccounts: null } } });
  await open();
  expect(await screen.findByText('Unable to load content. Please try again.')).toBeTruthy();
  expect(screen.queryByTestId('withdrawal.bankAccount.add')).toBeNull();
});
