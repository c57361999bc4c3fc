import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, goTo } from '@test/screens';
import { serverWrapper, settle } from '@test/server';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { InGameHeader, NavigationHeader, type NavigationHeaderProps, NavigationHeaderType } from '.';

const mockPopUps = { withdrawalPopUp: { enabled: true } };
jest.mock('@/entities/popups', () => ({
  ...jest.requireActual('@/entities/popups'),
  usePopUpConfiguration: () => ({ popUpConfiguration: mockPopUps }),
}));

const server = { getCancellableWithdrawals: jest.fn() };
const withdrawals = (count: number) => ({ count, totalAmount: 150, currency: 'PLN' });

const HIDDEN = { includeHiddenElements: true };
const PERSONAL = { type: NavigationHeaderType.PersonalArea };
const duplicate = { kycRejectReason: 'DUPLICATE', kycDuplicateAccounts: [{ phone: '+48', email: null }] };

const { Navigator, Screen } = createStackNavigator();

async function draw(props: NavigationHeaderProps = {}) {
  render(
    <NavigationContainer ref={rootNavigationRef}>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Home">{() => <NavigationHeader {...props} />}</Screen>
        <Screen name={MainStackRoutes.CustomPage}>{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: serverWrapper('federated', server) },
  );
  await settle();
}
const has = (testID: string) => screen.queryByTestId(testID) !== null;
const setPlayer = (isAuth: boolean, profile: object = {}) =>
  act(() => {
    useAuth.setState({ isAuth, ready: true });
    useProfile.setState({ profile: isAuth ? (profile as Profile) : null });
  });

beforeEach(() => {
  mockPopUps.withdrawalPopUp.enabled = true;
  server.getCancellableWithdrawals.mockReset().mockReturnValue(withdrawals(2));
});

const PARTS = {
  logo: 'header.logo.button',
  player: 'header.personalArea.container',
  balance: 'header.balance.container',
  signIn: 'header.signIn.button',
  signUp: 'header.signUp.button',
  deposit: 'header.deposit.button',
  review: 'header.withdrawalReview.button',
  profile: 'header.profile.button',
};
test.each<[NavigationHeaderProps, boolean, string]>([
  [{}, false, 'logo signIn signUp'],
  [{}, true, 'logo balance deposit review profile'],
  [PERSONAL, false, 'logo signIn signUp'],
  [PERSONAL, true, 'player deposit'],
  [{ showSignIn: false }, false, 'logo signUp'],
  [{ showSignUp: false }, false, 'logo signIn'],
  [{ showSignUp: false }, true, 'logo balance review profile'],
])('a header with %j, signed in: %s, shows %s', async (props, isAuth, parts) => {
  setPlayer(isAuth);
  await draw(props);
  const shown = Object.entries(PARTS).filter(([, testID]) => has(testID));
  expect(shown.map(([name]) => name).join(' ')).toBe(parts);
});

test('an unknown balance is not shown as zero, and a known one has the player’s own currency', async () => {
  setPlayer(true, { currencyId: 'PLN' });
  await draw();
  expect(has('header.balance.value')).toBe(false);
  expect(has('header.balance.placeholder')).toBe(true);
  setPlayer(true, { currencyId: 'PLN', balance: { amount: 1442.5 } });
  expect(screen.getByTestId('header.balance.value')).toHaveTextContent('1 442,50 PLN');
});

test('a balance that does not fit is shortened, and left out before it would be cut', async () => {
  setPlayer(true, { balance: { amount: 999_000 } });
  await draw();
  const measure = (text: string, width: number) => {
    for (const view of screen.getAllByText(text, HIDDEN))
      fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });
  };
  const shownWithin = (width: number) => {
    const container = screen.getByTestId('header.balance.container');
    fireEvent(container, 'layout', { nativeEvent: { layout: { width } } });
    return screen.getByTestId('header.balance.value').props.children;
  };
  measure('₹\u00a09,99,000.00', 90);
  measure('₹\u00a0999K', 50);
  expect([90, 89, 49].map(shownWithin)).toEqual(['₹\u00a09,99,000.00', '₹\u00a0999K', undefined]);
});

test('without room for its name, only the logo’s symbol is shown', async () => {
  await draw();
  const showsSignWithin = (width: number) => {
    fireEvent(screen.getByTestId(PARTS.logo), 'layout', { nativeEvent: { layout: { width } } });
    return has('header.logo.sign');
  };
  expect([100, 40, 90].map(showsSignWithin)).toEqual([false, true, false]);
});

test('the balance adds the bonus, and says so in a game', async () => {
  setPlayer(true, { balance: { amount: 1_200_000, bonusAmount: 34_000 } });
  await draw();
  expect(screen.getByTestId('header.balance.value')).toHaveTextContent('₹ 1.23M');
  await draw({ inGameBalance: true });
  expect(screen.getByTestId('header.balance.value')).toHaveTextContent('In game');
});

test.each<[string, NavigationHeaderProps, boolean]>([
  ['marks the profile button', {}, true],
  ['leaves it to the screen', { hideKycDuplicateAlert: true }, false],
  [
    'marks the player in his own area whatever it is told',
    { ...PERSONAL, hideKycDuplicateAlert: true },
    true,
  ],
])('for a second account the header %s', async (_, props, isMarked) => {
  setPlayer(true, duplicate);
  await draw(props);
  expect([has('kycDuplicate.indicator'), has(PARTS.review)]).toEqual([isMarked, false]);
});

describe('withdrawals that can be taken back', () => {
  test.each([
    [1, '1', '1 withdrawal available for cancellation', 'Withdrawal under review'],
    [100, '99+', '100 withdrawals available for cancellation', '100 withdrawals under review'],
  ])('%s of them', async (count, badge, label, title) => {
    server.getCancellableWithdrawals.mockReturnValue(withdrawals(count));
    setPlayer(true);
    await draw();
    expect(screen.getByTestId('header.withdrawalReview.badge', HIDDEN)).toHaveTextContent(badge);
    fireEvent.press(screen.getByRole('button', { name: label }));
    expect(screen.getByTestId('withdrawalReview.title')).toHaveTextContent(title);
    expect(screen.getByTestId('withdrawalReview.amount')).toHaveTextContent('150,00 PLN');
  });

  test('the card shows those that are left, also after another phone has cancelled some', async () => {
    setPlayer(true);
    await draw();
    server.getCancellableWithdrawals.mockReturnValue(withdrawals(1));
    fireEvent.press(screen.getByTestId(PARTS.review));
    expect(await screen.findByText('Withdrawal under review')).toBeTruthy();
  });

  test('nothing is asked while the server has switched the reminder off', async () => {
    mockPopUps.withdrawalPopUp.enabled = false;
    setPlayer(true);
    await draw();
    expect([has(PARTS.review), server.getCancellableWithdrawals.mock.calls.length]).toEqual([false, 0]);
  });

  test('the card closes when there is nothing left to show, and stays closed', async () => {
    setPlayer(true);
    await draw();
    fireEvent.press(screen.getByTestId(PARTS.review));
    expect(has('withdrawalReview.modal')).toBe(true);
    setPlayer(true, duplicate);
    expect(has('withdrawalReview.modal')).toBe(false);
    setPlayer(true);
    expect([has(PARTS.review), has('withdrawalReview.modal')]).toEqual([true, false]);
  });

  test('the card that a link has closed stays closed when the player comes back', async () => {
    setPlayer(true);
    await draw();
    fireEvent.press(screen.getByTestId(PARTS.review));
    await goTo(MainStackRoutes.CustomPage, { route: 'terms' });
    act(() => rootNavigationRef.goBack());
    expect([has(PARTS.review), has('withdrawalReview.modal')]).toEqual([true, false]);
  });
});

test('a visitor who tries a game is led to the sign-in by the profile’s button', async () => {
  setPlayer(false);
  render(
    <NavigationContainer ref={rootNavigationRef}>
      <Navigator>
        <Screen name={MainStackRoutes.Play}>{() => <InGameHeader testID="game" />}</Screen>
        <Screen name={MainStackRoutes.Auth}>{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: serverWrapper('federated', server) },
  );
  fireEvent.press(screen.getByTestId('game.profileButton'));
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(MainStackRoutes.Auth);
});
