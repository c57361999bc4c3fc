import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WithdrawalRequestScreen } from '@/features/cashier';
import { AddBankAccountScreen } from '@/features/verification';
import { ProfileStackRoutes, rootNavigationRef } from '@/navigation/routes';

const sandbox = serveFromSandbox();

async function open(params: object, country = 'IN') {
  sandbox.setCountry(country);
  await sandbox.signIn();
  await renderScreen(
    {
      [ProfileStackRoutes.AddBankAccount]: AddBankAccountScreen,
      [ProfileStackRoutes.Payments]: () => <Text>Payments</Text>,
      [ProfileStackRoutes.WithdrawalRequest]: ({ route }: { route: { params?: object } }) => (
        <Text>{`Withdrawal ${JSON.stringify(route.params ?? null)}`}</Text>
      ),
    } as never,
    { params },
  );
}
const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`addAccountNumber.${name}`), text);

async function fillIndia() {
  await screen.findByTestId('addAccountNumber.india.accountNumber');
  type('india.accountNumber', '12 3456-7890');
  type('india.ifsc', 'demo 0123456');
  type('india.holderName', 'asha o’neil ');
  await waitFor(() => expect(screen.getByTestId('addAccountNumber.india.submit')).toBeEnabled());
  fireEvent.press(screen.getByTestId('addAccountNumber.india.submit'));
}

test.each([['as it should be'], ['lost:CreateBankAccount']])(
  'an account in India is added once and leads back to the withdrawal, answer %s',
  async (situation) => {
    await open({ returnTo: 'withdrawal', hasExistingAccounts: true });
    if (situation.includes(':')) sandbox.setSituation(situation);
    await fillIndia();
    expect(await screen.findByText('Withdrawal {"createdBankAccountId":"33"}')).toBeTruthy();
    expect(screen.getByText('Bank account has been added successfully')).toBeTruthy();
    expect(sandbox.sentOf('CreateBankAccount')).toEqual([
      { accountNumber: '1234567890', ifsc: 'DEMO0123456', holderName: "ASHA O'NEIL" },
    ]);
  },
);

test('an account that the server adds after the player has given up is offered for his withdrawal', async () => {
  await sandbox.signIn();
  sandbox.setSituation('empty:GetBankAccounts,lost:CreateBankAccount=5');
  await renderScreen({
    [ProfileStackRoutes.WithdrawalRequest]: WithdrawalRequestScreen,
    [ProfileStackRoutes.AddBankAccount]: AddBankAccountScreen,
  });
  const press = async (part: string) => {
    const button = await screen.findByTestId(`withdrawal.bankAccount.${part}`);
    await act(async () => void fireEvent.press(button));
  };
  await press('add');
  await fillIndia();
  await screen.findByText(/Something went wrong/);
  sandbox.setSituation('');
  await act(async () => rootNavigationRef.goBack());
  // His other accounts are there when he comes back, the new one when he chooses.
  await screen.findByTestId('withdrawal.bankAccount.card');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1_500)));
  await press('showAll');
  expect(await screen.findByTestId('withdrawal.bankAccount.option.33')).toBeTruthy();
  // It does not take the place of the one that he saw there.
  expect(screen.getByTestId('withdrawal.bankAccount.option.33')).not.toBeSelected();

  // He has read that it failed, and adds it again.
  await press('add');
  await fillIndia();
  expect(await screen.findByTestId('withdrawal.bankAccount.card')).toHaveTextContent(/1234567890/);
});

test('details that were corrected after an unanswered press are not told as added', async () => {
  await open({ returnTo: 'withdrawal' });
  sandbox.setSituation('lost:CreateBankAccount,offline:GetBankAccounts');
  await fillIndia();
  await screen.findByText(/Something went wrong/, {}, { timeout: 10_000 });

  const correct = async (ifsc: string, situation: string) => {
    sandbox.setSituation(situation);
    type('india.ifsc', ifsc);
    await waitFor(() => expect(screen.getByTestId('addAccountNumber.india.submit')).toBeEnabled());
    fireEvent.press(screen.getByTestId('addAccountNumber.india.submit'));
  };
  await correct('DEMO0654321', '');
  expect(await screen.findByText(/already belongs to you/)).toBeTruthy();
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
  // The list has the number, with the first details.
  await correct('DEMO0765432', 'lost:CreateBankAccount');
  expect(await screen.findByText(/Something went wrong/, {}, { timeout: 10_000 })).toBeTruthy();
});

test('a refusal marks its field and waits for an edit; a fault of the server does not', async () => {
  await open({ returnTo: 'withdrawal' });
  sandbox.setSituation('fails:CreateBankAccount');
  await fillIndia();
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  expect(screen.getByTestId('addAccountNumber.india.submit')).toBeEnabled();

  sandbox.setSituation('refused:CreateBankAccount=kyc.errors.bank_account_invalid_ifsc_code');
  fireEvent.press(screen.getByTestId('addAccountNumber.india.submit'));
  expect(await screen.findAllByText('Invalid IFSC code')).toHaveLength(2);
  expect(screen.getByTestId('addAccountNumber.india.submit')).toBeDisabled();
  type('india.ifsc', 'DEMO0654321');
  await waitFor(() => expect(screen.getByTestId('addAccountNumber.india.submit')).toBeEnabled());
});

test('a Serbian number that is too long is refused, not cut; a right one is sent without its hyphens', async () => {
  await open({ hasExistingAccounts: false }, 'RS');
  await screen.findByTestId('addAccountNumber.input');
  type('input', '2650000001234567891');
  expect(await screen.findByText('Must be 18 digits')).toBeTruthy();
  type('input', '265-0000001234567-88');
  await waitFor(() => expect(screen.getByTestId('addAccountNumber.submit')).toBeEnabled());
  fireEvent.press(screen.getByTestId('addAccountNumber.submit'));
  expect(await screen.findByText('Payments')).toBeTruthy();
  expect(sandbox.sentOf('CreateBankAccount')).toEqual([{ accountNumber: '265000000123456788' }]);
});
