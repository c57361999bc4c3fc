import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { serveFromSandbox } from '@test/sandbox';
import { createStackNavigator, goTo, renderScreen } from '@test/screens';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { ProfileStackRoutes as Routes } from '@/navigation/routes';
import { LogoutScreen, PersonalAreaScreen, ProfileScreen, VerifyEmailLinkScreen } from '.';
import { getCurrentBonus } from './home/BonusWagering';

const sandbox = serveFromSandbox();
const PATIENCE = { timeout: 20_000 };

function EmailLink() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  return (
    <>
      <VerifyEmailLinkScreen />
      <Text onPress={() => setParams({ token: 'demo' })} testID="newerLink" />
    </>
  );
}

const Stack = createStackNavigator<ParamListBase>();
const ProfileStack = () => (
  <Stack.Navigator>
    <Stack.Screen name={Routes.VerifyEmailLink} component={VerifyEmailLinkScreen} />
    <Stack.Screen name={Routes.PersonalAreaStack} component={PersonalAreaScreen} />
  </Stack.Navigator>
);

async function open(initial: string, player?: string, params?: object) {
  await sandbox.signIn(player);
  useAuth.setState({ ready: true });
  await useProfile.getState().loadProfile();
  const screens = {
    [Routes.Profile]: ProfileScreen,
    [Routes.PersonalAreaStack]: PersonalAreaScreen,
    [Routes.VerifyEmailLink]: EmailLink,
    [Routes.Logout]: LogoutScreen,
  };
  await renderScreen(screens, { initial, params });
  await act(async () => {});
}

const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
const type = (id: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByTestId(id), text));

describe('the profile screen', () => {
  test('shows the parts of the balance; one that failed to load has a dash', async () => {
    sandbox.setSituation('fails:GetWithdrawalsCount');
    await open(Routes.Profile);
    await press('profile.balance.expand.button');
    const line = (name: string) => screen.getByTestId(`profile.balance.${name}`);
    expect(line('total')).toHaveTextContent('₹ 28,850.00');
    expect(line('available')).toHaveTextContent('₹ 18,850.00');
    await waitFor(() => expect(line('withdrawals')).toHaveTextContent('—'), PATIENCE);
  });

  test('shows the bonus that has been active for longest', () => {
    const bonus = (id: number, status: string, activatedAt?: string) =>
      ({ id, status, activatedAt }) as never;
    const bonuses = [
      bonus(1, 'PENDING', '2026-01-01T00:00:00Z'),
      bonus(2, 'ACTIVE'),
      bonus(3, 'ACTIVE', '2026-03-01T00:00:00Z'),
      bonus(4, 'ACTIVE', '2026-02-01T00:00:00Z'),
    ];
    expect(getCurrentBonus(bonuses)?.id).toBe(4);
    expect(getCurrentBonus(bonuses.slice(0, 2))?.id).toBe(2);
    expect(getCurrentBonus(bonuses.slice(0, 1))).toBeUndefined();
  });
});

describe('passwords', () => {
  const openPassword = async (player?: string) => {
    await open(Routes.PersonalAreaStack, player);
    await press('personalArea.switch.option.Password');
  };

  async function change(current: string, next: string) {
    await type('personalArea.password.current.input', current);
    await type('personalArea.password.new.input', next);
    await type('personalArea.password.repeat.input', next);
    await press('personalArea.password.submit.button');
  }

  test('a refused change keeps the fields and can be sent again; null is no success, a lost answer no failure', async () => {
    await openPassword();
    // A password that he has already is no proof of a change.
    await change('Wrong1234', 'Demo1234');
    await screen.findByText(/^Failed to change the password/);
    expect(screen.getByTestId('personalArea.password.submit.button')).toBeEnabled();
    sandbox.answer({ ChangePassword: { data: { changeUserPassword: null } } });
    await change('Demo1234', 'Fresh5678');
    await screen.findByText(/^We do not know yet/);
    sandbox.answer({});
    sandbox.setSituation('lost:ChangePassword');
    await change('Demo1234', 'Fresh5678');
    expect(await screen.findByTestId('personalArea.password.success.title', {}, PATIENCE)).toBeTruthy();
  });

  test.each([
    ['ChangePassword', 'player@demo.test', 'personalArea.password'],
    ['SetUserPassword', 'codes@demo.test', 'personalArea.setPassword'],
  ])('%s without any answer is not known, and found at the next try', async (operation, player, form) => {
    await openPassword(player);
    const enter = async () => {
      if (operation === 'ChangePassword') await type(`${form}.current.input`, 'Demo1234');
      await type(`${form}.new.input`, 'Fresh5678');
      await type(`${form}.repeat.input`, 'Fresh5678');
      await press(`${form}.submit.button`);
    };
    sandbox.setSituation(`lost:${operation},offline:VerifyPassword`);
    await enter();
    await screen.findByText(/^We do not know yet/, {}, PATIENCE);
    sandbox.setSituation('');
    await press('personalArea.switch.option.Data');
    await press('personalArea.switch.option.Password');
    await enter();
    expect(await screen.findByTestId(`${form}.success.title`, {}, PATIENCE)).toBeTruthy();
    expect(sandbox.sentOf(operation)).toHaveLength(2);
  });

  test('leaving the form while it is sent still tells the player that his password has changed', async () => {
    await openPassword();
    sandbox.setSituation('slow:ChangePassword');
    await change('Demo1234', 'Fresh5678');
    await press('personalArea.switch.option.Data');
    expect(await screen.findByText('Your password was successfully changed', {}, PATIENCE)).toBeTruthy();
  });

  test('the first password needs no repetition, and its form stays when the profile updates', async () => {
    await openPassword('codes@demo.test');
    sandbox.setSituation('declined:SetUserPassword');
    await type('personalArea.setPassword.new.input', 'Fresh5678');
    await press('personalArea.setPassword.submit.button');
    await screen.findByText(/^Failed to change the password/);

    sandbox.setSituation('');
    await type('personalArea.setPassword.new.input', 'Fresh5679');
    await press('personalArea.setPassword.submit.button');
    expect(await screen.findByText('Password successfully set')).toBeTruthy();
    expect(useProfile.getState().profile?.hasPassword).toBe(true);
  });
});

describe('consents', () => {
  const box = (name: string) => `personalArea.notifications.item.${name}.checkbox`;
  const isTicked = (name: string) => screen.getByTestId(box(name)).props.accessibilityState.checked;
  const openConsents = async () => {
    await open(Routes.PersonalAreaStack);
    await press('personalArea.switch.option.Notifications');
    await screen.findByTestId(box('allDisabled'));
  };

  test('quick presses are saved in order, and the last state matches the server’s', async () => {
    await openConsents();
    await press(box('allDisabled'));
    await press(box('smsDisabled'));
    expect([isTicked('allDisabled'), isTicked('smsDisabled'), isTicked('callDisabled')]).toEqual([
      false,
      false,
      true,
    ]);
    await waitFor(() => expect(sandbox.sentOf('UpdateUserNotificationSettings')).toHaveLength(2));
    const channels = { emailDisabled: true, smsDisabled: false, pushDisabled: true, callDisabled: true };
    expect(sandbox.sentOf('UpdateUserNotificationSettings')[1]).toEqual({
      input: { allDisabled: false, ...channels },
    });
  });

  test.each([
    ['declined', false],
    ['lost', true],
  ])('a save that is %s shows the server’s state', async (situation, isSaved) => {
    await openConsents();
    sandbox.setSituation(`${situation}:UpdateUserNotificationSettings`);
    await press(box('smsDisabled'));
    await waitFor(() => expect(sandbox.sentOf('Notifications')).toHaveLength(2), PATIENCE);
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(isTicked('smsDisabled')).toBe(isSaved);
    expect(!!screen.queryByText(/^Settings were not updated/)).toBe(!isSaved);
  });
});

describe('the link of a verification e-mail', () => {
  test('confirms the address, once', async () => {
    await open(Routes.VerifyEmailLink, 'new@demo.test', { token: 'demo' });
    expect(await screen.findByText('Your email has been successfully confirmed.')).toBeTruthy();
    expect(screen.getByTestId('personalArea.screen')).toBeTruthy();
    expect(sandbox.sentOf('CompleteEmailVerification')).toEqual([{ token: 'demo' }]);
  });

  test('with an old token offers another e-mail', async () => {
    await open(Routes.VerifyEmailLink, 'new@demo.test', { token: 'old' });
    await screen.findByText(/^Your email has not been verified/);
    sandbox.setSituation('code-limit');
    await press('verifyEmailLink.resend.button');
    expect(await screen.findByText(/^Too many verification emails sent/)).toBeTruthy();
    sandbox.setSituation('');
    await press('verifyEmailLink.resend.button');
    expect(await screen.findByTestId('personalArea.screen')).toBeTruthy();
  });

  test('without a token leads to the personal area, also when its stack has just opened', async () => {
    await sandbox.signIn();
    useAuth.setState({ ready: true });
    await renderScreen({ Tabs: () => null, ProfileStack });
    await goTo('ProfileStack');
    expect(await screen.findByTestId('personalArea.screen')).toBeTruthy();
  });

  test('is taken where that of an older e-mail has just failed', async () => {
    await open(Routes.VerifyEmailLink, 'new@demo.test', { token: 'old' });
    await screen.findByText(/^Your email has not been verified/);
    await press('newerLink');
    expect(await screen.findByText('Your email has been successfully confirmed.')).toBeTruthy();
  });
});

test('going back is disabled while the player signs out', async () => {
  await open(Routes.Logout);
  sandbox.setSituation('slow:Logout');
  await press('logout.exit.button');
  expect(screen.getByTestId('logout.cancel.button')).toBeDisabled();
  await waitFor(() => expect(useAuth.getState().isAuth).toBe(false), PATIENCE);
});
