import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { serverWrapper } from '@test/server';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Profile, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { type MainStackParamList, MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { tellFollowers } from '@/shared/session';
import { RetentionModalContainer, RetentionType, useRetentionModal } from '.';

const { Auth, Deposit, TabBar } = MainStackRoutes;
const { Navigator, Screen } = createStackNavigator<MainStackParamList>();
const Blank = () => null;
const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 150))));

/** The application with one flow open over the tabs, as a launch link opens it. */
async function open(flow: typeof Auth | typeof Deposit, popUpConfiguration: object = {}) {
  useRetentionModal.setState(useRetentionModal.getInitialState());
  useRetentionModal.getState().schedule(flow === Auth ? RetentionType.Registration : RetentionType.Deposit);
  useAuth.setState({ isAuth: flow === Deposit });
  render(
    <NavigationContainer
      ref={rootNavigationRef}
      initialState={{ index: 1, routes: [{ name: TabBar }, { name: flow }] }}
    >
      <Navigator>
        {[TabBar, Auth, Deposit].map((name) => (
          <Screen key={name} name={name} component={Blank} />
        ))}
      </Navigator>
      <RetentionModalContainer />
    </NavigationContainer>,
    { wrapper: serverWrapper('content', { popUpConfiguration: { popUpConfiguration } }) },
  );
  await settle();
}

const leave = async () => {
  await act(async () => rootNavigationRef.goBack());
  await settle();
};
const title = () => screen.queryByRole('heading')?.props.children;
const duplicate = {
  kycRejectReason: 'DUPLICATE',
  kycDuplicateAccounts: [{ email: 'me@demo.test', phone: null }],
};

beforeEach(() => useProfile.setState({ profile: null }));

const on = { enabled: true, displayOnMobileApp: true };
test.each<[string, object, string | undefined]>([
  ['says nothing', {}, 'Your deposit is almost done!'],
  ['has words of its own', { depositPopUp: { ...on, title: ' Come back ' } }, 'Come back'],
  ['has blanks', { depositPopUp: { ...on, title: ' ' } }, 'Your deposit is almost done!'],
  ['has switched it off', { depositPopUp: { ...on, enabled: false } }, undefined],
  ['has it for the site only', { depositPopUp: { enabled: true } }, undefined],
  ['has the other one off', { registrationPopUp: { enabled: false } }, 'Your deposit is almost done!'],
])(
  'leaving the deposit shows the pop-up as the server configures it: it %s',
  async (_, configuration, expected) => {
    await open(Deposit, configuration);
    expect(title()).toBeUndefined();
    await leave();
    expect(title()).toBe(expected);
    // What does not show now must not show when the server changes its mind.
    expect(!!useRetentionModal.getState().activePreset).toBe(!!expected);
  },
);

test('the pop-up goes with the player', async () => {
  await open(Deposit);
  await leave();
  expect(title()).toBeDefined();
  await act(async () => void (await tellFollowers('onEnded')));
  expect(title()).toBeUndefined();
});

test('the pop-up goes when a link leads back into the flow', async () => {
  await open(Deposit);
  await leave();
  expect(title()).toBeDefined();
  await act(async () => rootNavigationRef.navigate(Deposit));
  expect(title()).toBeUndefined();
});

test('continuing leads back into the registration', async () => {
  await open(Auth);
  await leave();
  await fireEvent.press(screen.getByTestId('retention-modal.continue'));
  expect(title()).toBeUndefined();
  expect(rootNavigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([TabBar, Auth]);
});

test.each<[string, () => void]>([
  ['has finished', () => useRetentionModal.getState().clearScheduled()],
  ['has another account', () => useProfile.setState({ profile: duplicate as Profile })],
  ['has been signed out', () => useAuth.setState({ isAuth: false })],
])('the pop-up does not show for a player who %s', async (_, happen) => {
  await open(Deposit);
  await act(async () => happen());
  await leave();
  expect(title()).toBeUndefined();
  expect(useRetentionModal.getState().scheduledType).toBeUndefined();
});
