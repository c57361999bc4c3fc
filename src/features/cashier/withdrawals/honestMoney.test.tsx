/**
 * Whatever gets lost, comes late, starts anew or is pressed twice: each press makes at most one withdrawal, a success is
 * shown only when the casino has it, a failure only when it has not, and otherwise the screen says that it does not
 * know. `ORDERS=1000` tries more orders than each test run has time for.
 */
import '@test/orders';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createMoneyWorld, type Fate } from '@test/moneyWorld';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { resetStores } from '@test/stores';
import { act, fireEvent, screen } from '@testing-library/react-native';
import fc from 'fast-check';
import { useAuth } from '@/entities/session';
import { WithdrawalRequestScreen } from '@/features/cashier';
import { ProfileStackRoutes } from '@/navigation/routes';

// The fields have tests of their own. Equal amounts are the hardest to tell apart.
jest.mock('@/features/payment-form/PaymentForm', () => ({
  PaymentForm: ({ form }: { form: { setValue(name: string, value: string): void } }) => {
    const { setValue } = form;
    jest.requireActual('react').useEffect(() => setValue('amount', '1000'), [setValue]);
    return null;
  },
}));

const ORDERS = Number(process.env.ORDERS ?? 30);
const PLAYERS = ['player@demo.test', 'migrated@demo.test'] as const;
const SUCCESS = 'Withdrawal request has been sent';
const FAILURE = 'Something went wrong. Please, try again later';

let navigation: NavigationProp<ParamListBase>;
function Start() {
  navigation = useNavigation<NavigationProp<ParamListBase>>();
  return null;
}

const List = () => null;

const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const canPress = () => {
  const button = screen.queryByTestId('withdrawal.submit');
  return !!button && !button.props.accessibilityState?.disabled;
};

async function start(situation?: string) {
  seam.reset();
  resetStores();
  const world = createMoneyWorld('IN', ['createWithdrawal'], situation);
  let player = 0;
  let presses = 0;
  let told = '';
  let successes = 0;
  /** What the ledger held when the player pressed last. */
  let before = 0;

  const withdrawals = () => world.ledger().filter(({ flow }) => flow === 'withdrawal');
  const signIn = async () => {
    const { accessToken, refreshToken } = world.signIn(PLAYERS[player % 2] as string);
    await act(async () => void (await useAuth.getState().setTokenAfterAuth(accessToken, refreshToken)));
  };
  const open = () =>
    renderScreen({
      Start,
      [ProfileStackRoutes.Withdrawal]: List,
      [ProfileStackRoutes.WithdrawalRequest]: WithdrawalRequestScreen,
    });
  await signIn();
  let app = await open();

  /** A closed application does nothing more: here what it had begun would go on, so it runs out without a network. */
  async function endApp(fate: Fate) {
    await app.unmountAsync();
    await world.closeApp(fate);
    world.setOffline(true);
    await pass(12_000);
    world.setOffline(false);
  }

  return {
    async press(times: number) {
      if (!canPress()) return;
      presses += 1;
      before = withdrawals().length;
      await act(async () => {
        const button = screen.getByTestId('withdrawal.submit');
        for (let press = 0; press < times; press += 1) fireEvent.press(button);
      });
    },
    decide: (fate: Fate) => act(async () => world.decide(fate)),
    pass,
    restartServer: world.restartServer,
    setOffline: world.setOffline,
    go: (where: string) => act(async () => navigation.navigate(where)),
    async openList() {
      const button = screen.queryByTestId('withdrawal.unsure.list');
      if (button) await act(async () => void fireEvent.press(button));
    },
    async restartApp(fate: Fate) {
      await endApp(fate);
      resetStores();
      app = await open();
      await act(async () => void (await useAuth.getState().initialLoad()));
    },
    async changePlayer() {
      await act(async () => navigation.navigate('Start'));
      player += 1;
      // Nobody signs in without a network.
      world.setOffline(false);
      await signIn();
    },

    check() {
      const made = withdrawals().length;
      expect(made).toBeLessThanOrEqual(presses);

      const now = [SUCCESS, FAILURE].find((text) => screen.queryByText(text)) ?? '';
      if (now === SUCCESS && told !== SUCCESS) successes += 1;
      expect(successes).toBeLessThanOrEqual(made);
      if (now === FAILURE && told !== FAILURE) expect(made).toBe(before);
      told = now;

      // Who is told that nobody knows is not asked for another one.
      if (screen.queryByTestId('withdrawal.unsure')) expect(canPress()).toBe(false);
    },
    close: () => endApp('cut'),
    successes: () => successes,
  };
}

type Player = Awaited<ReturnType<typeof start>>;
type Step = readonly [name: string, act: (player: Player) => unknown];

const fate = fc.constantFrom<Fate>('answered', 'answered', 'lost', 'cut');
const steps: [weight: number, steps: fc.Arbitrary<Step>][] = [
  [6, fc.constantFrom(1, 2).map((times) => [`presses ${times} times`, (player) => player.press(times)])],
  [6, fate.map((how) => [`the request is ${how}`, (player) => player.decide(how)])],
  [5, fc.constantFrom(600, 1_500, 5_000, 13_000).map((ms) => [`${ms} ms pass`, () => pass(ms)])],
  [4, fc.constant(['opens the form', (player) => player.go(ProfileStackRoutes.WithdrawalRequest)])],
  [1, fc.constant(['opens the list', (player) => player.go(ProfileStackRoutes.Withdrawal)])],
  [1, fc.constant(['leaves', (player) => player.go('Start')])],
  [1, fc.constant(['looks at the list as he is told', (player) => player.openList()])],
  [1, fc.constant(['the server starts anew', (player) => player.restartServer()])],
  [1, fc.boolean().map((isOffline) => [`offline: ${isOffline}`, (player) => player.setOffline(isOffline)])],
  [
    1,
    fate.map((how) => [
      `the application starts anew, its request ${how}`,
      (player) => player.restartApp(how),
    ]),
  ],
  [1, fc.constant(['another player signs in', (player) => player.changePlayer()])],
];

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test('an application that was closed before the answer does not ask for the withdrawal again', async () => {
  const player = await start();
  await player.go(ProfileStackRoutes.WithdrawalRequest);
  await pass(50);
  await player.press(1);
  await pass(50);
  await player.restartApp('cut');
  await player.go(ProfileStackRoutes.WithdrawalRequest);
  await pass(50);
  expect(screen.queryByTestId('withdrawal.unsure')).toBeTruthy();
  await player.openList();
  await player.go(ProfileStackRoutes.WithdrawalRequest);
  await pass(50);
  expect(canPress()).toBe(true);
  await player.close();
});

test('a withdrawal that the list has late is not taken for the next one, which never arrived', async () => {
  const player = await start('late-withdrawals');
  for (const fate of ['answered', 'cut'] as const) {
    await player.go(ProfileStackRoutes.WithdrawalRequest);
    await pass(50);
    await player.press(1);
    await pass(50);
    await player.decide(fate);
    for (let second = 0; second < 12; second += 1) {
      await pass(1_000);
      player.check();
    }
  }
  // Of the first he has read that it is on its way; of the second nobody knows.
  expect(player.successes()).toBe(0);
  expect(screen.queryByTestId('withdrawal.unsure')).toBeTruthy();
  await player.close();
});

test('money is honest in every order', async () => {
  let successes = 0;
  await fc.assert(
    fc.asyncProperty(
      fc.array(fc.oneof(...steps.map(([weight, arbitrary]) => ({ weight, arbitrary }))), {
        minLength: 4,
        maxLength: 24,
        size: 'max',
      }),
      async (order) => {
        const player = await start();
        await player.go(ProfileStackRoutes.WithdrawalRequest);
        await pass(50);
        for (const [, act] of order) {
          await act(player);
          await pass(0);
          player.check();
        }
        successes += player.successes();
        await player.close();
      },
    ),
    { numRuns: ORDERS },
  );
  // The orders did something.
  expect(successes).toBeGreaterThan(ORDERS / 10);
}, 1_800_000);
