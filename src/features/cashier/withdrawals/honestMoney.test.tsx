/**
 * Random orders of lost and late answers, restarts and double presses. Each press makes at most one withdrawal, a
 * success is shown only when the casino has it, a failure only when it has not, and otherwise the screens say that
 * they don't know, until the player can see his withdrawal. `ORDERS=1000` tries more orders than each test run has
 * time for.
 */
import '@test/orders';
import { createMoneyWorld, type Fate } from '@test/moneyWorld';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { resetStores } from '@test/stores';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import fc from 'fast-check';
import { useAuth } from '@/entities/session';
import { WithdrawalRequestScreen } from '@/features/cashier';
import { MainStackRoutes, ProfileStackRoutes } from '@/navigation/routes';
import { UnsureNotice } from './request/UnsureNotice';
import { useWithdrawalsOnTheirWay } from './request/useUnsureWithdrawals';

// The fields have tests of their own. Equal amounts are the hardest case.
jest.mock('@/features/payment-form/PaymentForm', () => ({
  PaymentForm: ({ form }: { form: { setValue(name: string, value: string): void } }) => {
    const { setValue } = form;
    jest.requireActual('react').useEffect(() => setValue('amount', '1000'), [setValue]);
    return null;
  },
}));

const LATE = 'late-withdrawals';
const ORDERS = Number(process.env.ORDERS ?? 30);
const PLAYERS = ['player@demo.test', 'migrated@demo.test'] as const;
const nameOf = (player: number) => PLAYERS[player % 2] as string;
const SUCCESSES = ['Withdrawal request has been sent', 'Withdrawal request is being processed'];
const FAILURE = 'Something went wrong. Please, try again later';

/** The list without its rows. */
function List() {
  useWithdrawalsOnTheirWay();
  return <UnsureNotice />;
}

/** The requests that the form names beside a new one. */
const countUnsure = () =>
  within(screen.getByTestId('withdrawal.form')).queryAllByText(/no answer yet to your request/).length;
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
  /** The ledger at the player's last press. */
  let before = 0;
  /** Requests whose answers this player did not get, and the withdrawals that the casino has made of them. */
  let unheard = 0;
  let made: Withdrawal[] = [];
  /** Requests of earlier players that the test has not decided yet. */
  let foreign = 0;

  const withdrawals = () => world.ledger().filter(({ flow }) => flow === 'withdrawal');
  async function decide(fate: Fate) {
    if (world.countWaiting() === 0) return;
    const known = withdrawals();
    await world.decide(fate);
    if (foreign > 0) foreign -= 1;
    else if (fate !== 'answered') {
      unheard += 1;
      made.push(...withdrawals().slice(known.length));
    }
  }
  const isListed = ({ createdAt }: Withdrawal) =>
    situation !== LATE || Date.now() - Date.parse(createdAt) > 15_000;
  const signIn = async () => {
    const { accessToken, refreshToken } = world.signIn(nameOf(player));
    await act(async () => void (await useAuth.getState().setTokenAfterAuth(accessToken, refreshToken)));
  };
  const open = () =>
    renderScreen({
      [MainStackRoutes.TabBar]: () => null,
      [ProfileStackRoutes.Withdrawal]: List,
      [ProfileStackRoutes.WithdrawalRequest]: WithdrawalRequestScreen,
    });
  await signIn();
  let app = await open();

  /**
   * A closed application does nothing more. Here its code would keep running, so it is left to finish without a
   * network.
   */
  async function endApp(fate: Fate) {
    await app.unmountAsync();
    // The answers get lost.
    while (world.countWaiting() > 0) await decide(fate === 'answered' ? 'lost' : fate);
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
    decide: (fate: Fate) => act(() => decide(fate)),
    pass,
    restartServer: world.restartServer,
    setOffline: world.setOffline,
    go: (where: string) => goTo(where),
    /** On the screen that does not know: to the list, or on to another request. */
    async choose(way: 'list' | 'new') {
      const button = screen.queryByTestId(`withdrawal.unsure.${way}`);
      if (button) await act(async () => void fireEvent.press(button));
    },
    async restartApp(fate: Fate) {
      await endApp(fate);
      resetStores();
      app = await open();
      await act(async () => void (await useAuth.getState().initialLoad()));
    },
    async changePlayer() {
      await goTo(MainStackRoutes.TabBar);
      player += 1;
      [unheard, made, foreign] = [0, [], world.countWaiting()];
      // Nobody signs in without a network.
      world.setOffline(false);
      await signIn();
    },

    check() {
      const count = withdrawals().length;
      expect(count).toBeLessThanOrEqual(presses);

      const now = [...SUCCESSES, FAILURE].find((text) => screen.queryByText(text)) ?? '';
      if (SUCCESSES.includes(now) && told !== now) successes += 1;
      expect(successes).toBeLessThanOrEqual(count);
      if (now === FAILURE && told !== FAILURE) expect(count).toBe(before);
      told = now;

      // A player who reads "we don't know" is not offered another withdrawal. If he asks for one all the same, he
      // sees every request that is in no list.
      if (screen.queryByTestId('withdrawal.unsure')) expect(canPress()).toBe(false);
      if (canPress()) expect(countUnsure()).toBeGreaterThanOrEqual(unheard - made.filter(isListed).length);
    },
    close: () => endApp('cut'),
    successes: () => successes,
  };
}

type Withdrawal = ReturnType<ReturnType<typeof createMoneyWorld>['ledger']>[number];
type Player = Awaited<ReturnType<typeof start>>;
type Step = readonly [name: string, act: (player: Player) => unknown];

const fate = fc.constantFrom<Fate>('answered', 'answered', 'lost', 'cut');
const steps: [weight: number, steps: fc.Arbitrary<Step>][] = [
  [6, fc.constantFrom(1, 2).map((times) => [`presses ${times} times`, (player) => player.press(times)])],
  [6, fate.map((how) => [`the request is ${how}`, (player) => player.decide(how)])],
  [5, fc.constantFrom(600, 1_500, 5_000, 13_000).map((ms) => [`${ms} ms pass`, () => pass(ms)])],
  [4, fc.constant(['opens the form', (player) => player.go(ProfileStackRoutes.WithdrawalRequest)])],
  [1, fc.constant(['opens the list', (player) => player.go(ProfileStackRoutes.Withdrawal)])],
  [1, fc.constant(['leaves', (player) => player.go(MainStackRoutes.TabBar)])],
  [1, fc.constant(['looks at the list as he is told', (player) => player.choose('list')])],
  [2, fc.constant(['wants another one all the same', (player) => player.choose('new')])],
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
  await player.choose('list');
  await pass(50);
  expect(screen.getByText(/no answer yet to your request/)).toBeTruthy();
  await player.go(ProfileStackRoutes.WithdrawalRequest);
  await pass(50);
  expect(canPress()).toBe(false);
  await player.choose('new');
  await pass(50);
  expect([canPress(), countUnsure()]).toEqual([true, 1]);
  // What no list has after ten minutes has never arrived.
  jest.setSystemTime(Date.now() + 600_000);
  await pass(4_000);
  expect([canPress(), countUnsure()]).toEqual([true, 0]);
  await player.close();
});

test('a withdrawal that the list shows late is not taken for the next one, which never arrived', async () => {
  const player = await start(LATE);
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
  // He has read that the first is on its way; of the second nobody knows.
  expect(player.successes()).toBe(1);
  expect(screen.queryByTestId('withdrawal.unsure')).toBeTruthy();
  await player.close();
});

test('a form beside an earlier request shows what is left once that has gone through', async () => {
  const player = await start(LATE);
  await player.go(ProfileStackRoutes.WithdrawalRequest);
  await pass(50);
  await player.press(1);
  await pass(50);
  await player.decide('lost');
  await pass(12_000);
  await player.choose('new');
  await pass(50);
  expect(screen.getByTestId('withdrawal.available')).toHaveTextContent(/18,850/);
  await pass(10_000);
  expect(screen.getByTestId('withdrawal.available')).toHaveTextContent(/17,850/);
  await player.close();
});

test('withdrawals are reported correctly in every order of events', async () => {
  let successes = 0;
  await fc.assert(
    fc.asyncProperty(
      fc.constantFrom(undefined, LATE),
      fc.array(fc.oneof(...steps.map(([weight, arbitrary]) => ({ weight, arbitrary }))), {
        minLength: 4,
        maxLength: 24,
        size: 'max',
      }),
      async (situation, order) => {
        const player = await start(situation);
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
  // Most orders must reach a withdrawal, or the test proves nothing.
  expect(successes).toBeGreaterThan(ORDERS / 10);
}, 1_800_000);
