import { serveFromSandbox } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useProfile } from '@/entities/profile';
import { ProfileStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { AppConfig } from '@/shared/config';
import { RefreshControl } from '@/shared/ui';
import { PaymentsScreen, PaymentsVerifyScreen } from '..';
import { placeHint } from './RejectionReasonHint';

const sandbox = serveFromSandbox();

const SITE = 'https://orvane.example';
const endpoint = jest.replaceProperty(
  AppConfig,
  'FEDERATED_APOLLO_URL',
  `https://api-v2.orvane.example/graphql`,
);
afterAll(() => endpoint.restore());

/** The demo player has the accounts 31 (verified) and 32, and the cards 41 (not verified) and 42. */
async function open({ player = 'player@demo.test', country = 'RS', start = {} } = {}) {
  sandbox.setCountry(country);
  await sandbox.signIn(player);
  await useProfile.getState().loadProfile();
  await renderScreen(
    {
      [ProfileStackRoutes.Payments]: PaymentsScreen,
      [ProfileStackRoutes.PaymentsVerify]: PaymentsVerifyScreen,
      [ProfileStackRoutes.AddBankAccount]: () => <Text>Adding</Text>,
    },
    start,
  );
}
const account = (part: string) => `payments.bankAccounts.card.32.${part}`;
const card = (part: string) => `payments.bankCards.card.41.${part}`;
/** Requests that fail for a passing reason are retried before the failure shows. */
const SLOW = { timeout: 12_000 };
const press = async (id: string) => fireEvent.press(await screen.findByTestId(id));
const finish = async () => {
  const page = await screen.findByTestId('paymentsVerify.page');
  await act(async () => void page.props.shouldLoad(`${SITE}/`));
};

test('an account and a card go into review once their pages lead back to the site', async () => {
  await open();
  await press(account('verify'));
  await finish();
  await waitFor(() => expect(screen.getByTestId(account('status'))).toHaveTextContent('Review'));
  expect(screen.queryByTestId(account('verify'))).toBeNull();

  await press(card('verify'));
  await finish();
  await screen.findByText('Bank card verification has been submitted');
  await waitFor(() => expect(screen.getByTestId(card('status'))).toHaveTextContent('Review'));
  expect(sandbox.sentOf('VerifyBankAccount')).toEqual([{ bankAccountId: 32 }]);
  expect(sandbox.sentOf('VerifyBankCard')).toEqual([{ bankCardId: 41 }]);
});

test('"Verify" that waits for the profile leaves a player alone who has gone elsewhere', async () => {
  await open();
  const verify = await screen.findByTestId(account('verify'));
  let fail = () => {};
  const answer = new Promise<undefined>((resolve) => {
    fail = () => resolve(undefined);
  });
  useProfile.setState({ profile: null, loadProfile: () => answer });
  fireEvent.press(verify);
  await goTo(ProfileStackRoutes.AddBankAccount);
  await act(async () => fail());
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(ProfileStackRoutes.AddBankAccount);
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
  await act(async () => rootNavigationRef.goBack());
  expect(screen.getByText(/^Something went wrong/)).toBeTruthy();
});

test('a verification that cannot begin closes, also when its player was elsewhere', async () => {
  sandbox.setSituation('slow:GetBankAccounts=1');
  // This account is verified already.
  await open({ start: { initial: ProfileStackRoutes.PaymentsVerify, params: { bankAccountId: 31 } } });
  await goTo(ProfileStackRoutes.AddBankAccount);
  await act(() => new Promise((resolve) => setTimeout(resolve, 1_500)));
  await act(async () => rootNavigationRef.goBack());
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(ProfileStackRoutes.Payments);
});

test('a completion whose answer gets lost is sent again, and then the list shows the result', async () => {
  await open();
  sandbox.setSituation('lost:CompleteBankCardVerification');
  await press(card('verify'));
  await finish();
  await screen.findByText('Bank card verification has been submitted', {}, SLOW);
  const sent = sandbox.sentOf('CompleteBankCardVerification');
  expect(sent).toEqual([0, 1, 2].map(() => ({ verificationId: 'card:41' })));
}, 60_000);

test('a completion waits for the network, since the player cannot repeat his part', async () => {
  await open();
  await press(card('verify'));
  await screen.findByTestId('paymentsVerify.page', {}, SLOW);
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  sandbox.setSituation('offline:CompleteBankCardVerification');
  await finish();
  await waitFor(() => expect(sandbox.sentOf('CompleteBankCardVerification')).toHaveLength(4), SLOW);
  seam.setNetwork({ isConnected: true, isInternetReachable: true });
  sandbox.setSituation('');
  await screen.findByText('Bank card verification has been submitted', {}, SLOW);
}, 60_000);

test.each([
  ['kyc.errors.iban_already_used_by_verified_player', /^This bank account already belongs to another/],
  ['kyc.errors.anything', 'Anything'],
])('a refusal with %s returns to the list with a message', async (key, text) => {
  await open();
  sandbox.setSituation(`refused:VerifyBankAccount=${key}`);
  await press(account('verify'));
  await screen.findByText(text);
  expect(screen.getByTestId(account('verify'))).toBeTruthy();
});

test('a retry that is forbidden leads to support', async () => {
  await open();
  sandbox.setSituation('refused:VerifyBankCard=kyc.errors.kyc_retry_forbidden');
  await press(card('verify'));
  await screen.findByText('Contact Support');
});

test.each([
  ['RS', 'Verification Required'],
  ['IN', 'Adding'],
])('a player without a verified identity who adds an account in %s comes to "%s"', async (country, text) => {
  await open({ player: 'new@demo.test', country });
  await press('payments.bankAccounts.add');
  await screen.findByText(text);
  expect(!!screen.queryByTestId('payments.bankCards.section')).toBe(country === 'RS');
});

test('accounts that failed to load do not count as none, and cards are still shown', async () => {
  sandbox.setSituation('fails:GetBankAccounts');
  await open();
  const retry = await screen.findByTestId('payments.bankAccounts.section.error.retry', {}, SLOW);
  await screen.findByTestId(card('status'));
  const section = within(screen.getByTestId('payments.bankAccounts.section'));
  expect(section.queryByText(/^No bank accounts|^Add Bank Account/)).toBeNull();
  sandbox.setSituation('');
  fireEvent.press(retry);
  await screen.findByTestId(account('status'));

  sandbox.setSituation('fails:GetBankAccounts');
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await screen.findByText('Unable to load content. Please try again.', {}, SLOW);
  expect(screen.getByTestId(account('status'))).toBeTruthy();
}, 60_000);

test.each([
  ['in the middle', 150, 139],
  ['at the left edge', 0, 8],
  ['at the right edge', 330, 312],
])('the arrow of a hint %s stays inside its bubble', (_, x, arrowLeft) => {
  expect(placeHint({ x, width: 18 }, 360)).toEqual({ left: 16 - x, maxWidth: 328, arrowLeft });
});
