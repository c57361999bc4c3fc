import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { RetentionType, useRetentionModal } from '@/features/retention';
import { askAgain } from '@/shared/lib/askAgain';
import { dispatchDeposit, useDepositLoading, useDepositRedirectPolling } from '../deposits';
import type { DepositEvent } from '../deposits/depositMachine';
import { DepositResponseScreen } from './DepositResponseScreen';
import { DepositScreen } from './DepositScreen';

const server = serveFromSandbox();

const complete = {
  id: 1,
  firstName: 'Isla',
  lastName: 'Marsh',
  birthdate: '1991-04-17',
  email: 'isla@demo.test',
  emailConfirmed: true,
  phone: '61412345678',
  phoneConfirmed: true,
  kycStatus: 'CONFIRMED',
  kycAddress: { country: 'AU', city: 'Geelong', street: 'Garden Street 12', postcode: '3220' },
} as Profile;

/** The first test loads the screen's modules. */
const find = (testID: string) => screen.findByTestId(testID, {}, { timeout: 15_000 });

const open = async (country: string, profile: Partial<Profile> | null) => {
  server.setCountry(country);
  useAuth.setState({ isAuth: true });
  useProfile.setState({
    profile: profile && { ...complete, ...profile },
    ready: true,
    loadProfile: async () => undefined,
    loadProfileInBackground: async () => true,
  });
  await renderScreen({ DepositScreen });
};

test.each<[string, string, Partial<Profile> | null, string]>([
  ['has proved who he is', 'RS', { emailConfirmed: true }, 'deposit.submit'],
  [
    'has not, where it comes first',
    'RS',
    { kycStatus: 'PROCESSING', emailConfirmed: false },
    'payments.verificationRequired.button',
  ],
  [
    'has not confirmed his address',
    'AU',
    { emailConfirmed: false, firstName: null },
    'requiredConfirmationCard.button',
  ],
  ['has told too little of himself', 'AU', { firstName: ' ' }, 'completeProfile.save'],
  ['is not known yet', 'AU', null, 'depositScreen.error'],
])('a player who %s (%s) finds his next step', async (_, country, profile, expected) => {
  await open(country, profile);
  expect(await find(expected)).toBeOnTheScreen();
});

test('a completed profile gets what its rules judged: a plain apostrophe, a postcode and a phone without blanks and 0', async () => {
  const kycAddress = { ...complete.kycAddress, postcode: null };
  await open('AU', { lastName: null, phone: null, phoneConfirmed: false, kycAddress });
  await find('completeProfile.save');
  const type = (name: string, text: string) =>
    act(async () => fireEvent.changeText(screen.getByTestId(`completeProfile.field.${name}`), text));
  await type('lastName', 'O’Brien ');
  await type('postcode', '3 182');
  await type('phone', '0412 345 678');
  await act(async () => fireEvent.press(screen.getByTestId('completeProfile.save')));
  await waitFor(() =>
    expect(server.sentOf('UpdatePersonalInformation')).toEqual([
      { input: { lastName: "O'Brien", postcode: '3182', phone: '+61412345678' } },
    ]),
  );
});

test.each([
  ['it is answered that there is none', 'plain-cashier', 'deposit.submit'],
  ['it fails', 'fails:GetPaymentFormConfig', 'deposit.error.retry'],
])(
  'a configuration of payment forms is not needed, but its terms are: %s',
  async (_, situation, expected) => {
    server.setSituation(situation);
    await open('IN', {});
    expect(await find(expected)).toBeOnTheScreen();
  },
);

test('a form that opened without a configuration stays while that is asked for again', async () => {
  server.setSituation('fails:GetAppConfig');
  await open('IN', {});
  expect(await find('deposit.submit')).toBeOnTheScreen();
  await waitFor(() => expect(server.sentOf('GetAppConfig').length % 3).toBe(0), { timeout: 5_000 });
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 100))));
  server.setSituation('slow:GetAppConfig');
  const asked = server.sentOf('GetAppConfig').length;
  await act(async () => askAgain());
  await waitFor(() => expect(server.sentOf('GetAppConfig').length).toBeGreaterThan(asked));
  expect(screen.getByTestId('deposit.submit')).toBeOnTheScreen();
});

test('what the casino closes is under maintenance, what does not load has failed', async () => {
  server.setSituation('fails:DepositPaymentMethods');
  await open('IN', {});
  const retry = await find('deposit.error.retry');
  // Nobody is invited back to a closed door.
  expect(useRetentionModal.getState().scheduledType).toBeUndefined();
  server.setSituation('empty:DepositPaymentMethods');
  fireEvent.press(retry);
  expect(await find('maintenance.notice')).toBeOnTheScreen();
  expect(useRetentionModal.getState().scheduledType).toBeUndefined();
  // What was on its way when the casino opened again still says that it is closed.
  await act(async () => void (await new Promise((resolve) => setTimeout(resolve, 500))));
  server.setSituation('');
  fireEvent.press(screen.getByTestId('maintenance.retry'));
  expect(await find('deposit.submit')).toBeOnTheScreen();
  expect(useRetentionModal.getState().scheduledType).toBe(RetentionType.Deposit);
});

test('no bonus is given away without a word because the bonuses did not load', async () => {
  await server.signIn();
  server.setSituation('fails:activeUserBonuses');
  await open('IN', {});
  const retry = await find('deposit.bonuses.failed.retry');
  expect(screen.getByTestId('deposit.submit')).toBeEnabled();
  server.setSituation('');
  fireEvent.press(retry);
  expect(await find('deposit.bonusSelector')).toBeOnTheScreen();
});

test('what was refused is forgotten once the player wants something else', async () => {
  server.setSituation('refused:CreateDepositAsync=paymentGateway.errors.invalid_parameters');
  await open('IN', {});
  await find('deposit.submit');
  for (const change of [
    () => fireEvent.press(screen.getByTestId('payment.preset.5000')),
    () => fireEvent.changeText(screen.getByTestId('deposit.amount'), '₹ 50,001'),
  ]) {
    // The button waits for the bonuses.
    await waitFor(() => {
      fireEvent.press(screen.getByTestId('deposit.submit'));
      expect(screen.getByTestId('deposit.problem')).toBeOnTheScreen();
    });
    change();
    await waitFor(() => expect(screen.queryByTestId('deposit.problem')).toBeNull());
  }
});

test('a payment that its page calls failed has failed, where there is nobody else to ask', async () => {
  useProfile.setState({ loadProfileInBackground: async () => true });
  await renderScreen({ DepositResponseScreen }, { params: { success: false } });
  expect(screen.getByTestId('deposit.failure')).toBeOnTheScreen();
});

test('the button tells how far the payment is, and stops when there is nothing more to tell', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => {
    useDepositRedirectPolling();
    return useDepositLoading();
  });
  const texts = (...seconds: number[]) =>
    seconds.map((second) => {
      act(() => void jest.advanceTimersByTime(second * 1000));
      return result.current.loadingText;
    });
  const tell = (...events: DepositEvent[]) => act(() => events.forEach(dispatchDeposit));
  const pressed = {
    type: 'pressed',
    input: { amount: 1, currency: 'INR', paymentMethodId: '' },
    at: 0,
  } as const;

  tell({ ...pressed, key: 'a', way: 'page' });
  expect(texts(119)[0]).not.toBe('');
  // However long that took, there is time for the page.
  tell({ type: 'accepted', key: 'a', id: '1' });
  expect(texts(59)[0]).not.toBe('');
  expect(texts(1)[0]).toBe('');

  tell({ type: 'anotherWanted', key: 'a' }, { ...pressed, key: 'c', way: 'page' });
  tell({ type: 'accepted', key: 'c', id: '3' });
  expect(texts(0, 4, 4, 4)).toEqual([
    'Please wait for a moment...',
    'Processing transaction…',
    'Almost ready…',
    'Please wait for a moment...',
  ]);
  tell({ type: 'ledOutside', key: 'c' });
  expect(texts(5)[0]).not.toBe('');
  act(() => seam.setAppState('background'));
  expect(texts(60)[0]).not.toBe('');
  act(() => seam.setAppState('active'));
  expect(result.current.isLoading).toBe(false);

  tell({ type: 'anotherWanted', key: 'c' }, { ...pressed, key: 'b', way: 'phone' });
  // No other payment can be asked for before the answer is there or lost.
  expect(texts(119)[0]).not.toBe('');
  tell({ type: 'accepted', key: 'b', id: '2' });
  expect(texts(0, 4, 4, 4)).toEqual([
    'Please wait for a moment',
    'Payment processing…',
    'Confirm payment on your phone',
    '',
  ]);
});

test('a link that claims a success tells of none when nothing was paid', async () => {
  await renderScreen({ DepositResponseScreen }, { params: { success: true } });
  expect(screen.getByTestId('deposit.pending')).toBeOnTheScreen();
  expect(screen.queryByTestId('deposit.success')).toBeNull();
});
