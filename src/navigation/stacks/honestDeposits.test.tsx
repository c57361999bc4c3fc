/**
 * Whatever gets lost, comes late, starts anew or is pressed twice: each press makes at most one deposit, a success is
 * shown only when the casino has the money, a failure only when it has not, and nobody who may be paying on his phone
 * finds a form that asks him to pay. `ORDERS=1000` tries more orders than each test run has time for.
 */
import '@test/orders';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { createMoneyWorld, type Fate } from '@test/moneyWorld';
import { renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { resetStores } from '@test/stores';
import { act, fireEvent, screen } from '@testing-library/react-native';
import fc from 'fast-check';
import { useAuth } from '@/entities/session';
import { MainStackRoutes } from '@/navigation/routes';
import { DepositStackNavigator } from './DepositStackNavigator';

// The fields have tests of their own.
jest.mock('@/features/payment-form/PaymentForm', () => ({ PaymentForm: () => null }));

const ORDERS = Number(process.env.ORDERS ?? 60);
const PLAYERS = ['player@demo.test', 'migrated@demo.test'] as const;

let tabs: NavigationProp<ReactNavigation.RootParamList>;
function Tabs() {
  tabs = useNavigation();
  return null;
}

/** Lets something run that waits for the network, and goes on by itself when there is none. */
const begin = (job: () => Promise<unknown>) => act(async () => void job().catch(() => {}));
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const find = (testID: string) => screen.queryByTestId(testID);
const canPress = (testID: string) => !!find(testID) && !find(testID)?.props.accessibilityState?.disabled;

async function start(country: 'IN' | 'KE') {
  seam.reset();
  resetStores();
  const world = createMoneyWorld(country, ['CreateDepositAsync']);
  let player = 0;
  let presses = 0;
  let successes = 0;
  let wasSuccess = false;
  /** Presses whose requests wait, and deposits that they made, by the session to which they belong. */
  let session = 0;
  const sent: number[] = [];
  let ownDeposits = new Set<string>();

  const signIn = async () => {
    const { accessToken, refreshToken } = world.signIn(PLAYERS[player % 2] as string);
    await begin(() => useAuth.getState().setTokenAfterAuth(accessToken, refreshToken));
    await pass(100);
  };
  const open = async () => {
    const app = renderScreen({ TabBar: Tabs, DepositStack: DepositStackNavigator });
    let isOpen = false;
    void app.then(() => (isOpen = true));
    // It may wait for the next try of a request that failed before.
    while (!isOpen) {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(100);
    }
    return app;
  };
  await signIn();
  let app = await open();

  const deposits = () => world.ledger().filter(({ flow }) => flow === 'deposit');
  const decide = async (fate: Fate) => {
    const before = deposits().length;
    await act(async () => world.decide(fate));
    const [made] = deposits().slice(before);
    if (sent.shift() === session && made) ownDeposits.add(made.id);
  };

  return {
    async press(times: number) {
      if (!canPress('deposit.submit')) return;
      presses += 1;
      sent.push(session);
      await act(async () => {
        for (let press = 0; press < times; press += 1) fireEvent.press(screen.getByTestId('deposit.submit'));
      });
    },
    decide,
    pass,
    async pay(url: string, hasPaid: boolean) {
      const page = find('depositGate.page');
      if (!page) return;
      if (hasPaid) world.settleNewest();
      await act(async () => page.props.onNavigate({ url, canGoBack: false }));
    },
    restartServer: world.restartServer,
    setOffline: world.setOffline,
    setAppState: (state: 'active' | 'background') => act(async () => seam.setAppState(state)),
    go: (where: typeof MainStackRoutes.Deposit | typeof MainStackRoutes.TabBar) =>
      act(async () => tabs.navigate(where)),
    async payAnew() {
      if (!canPress('deposit.pending.new')) return;
      ownDeposits.clear();
      await act(async () => void fireEvent.press(screen.getByTestId('deposit.pending.new')));
    },
    async restartApp(fate: Fate) {
      await app.unmountAsync();
      while (sent.length > 0) await decide(fate);
      resetStores();
      seam.setAppState('active');
      world.setOffline(false);
      app = await open();
      await begin(() => useAuth.getState().initialLoad());
      await pass(100);
    },
    async changePlayer() {
      await act(async () => tabs.navigate(MainStackRoutes.TabBar));
      player += 1;
      session += 1;
      ownDeposits = new Set();
      await signIn();
    },

    check() {
      const all = deposits();
      expect(all.length).toBeLessThanOrEqual(presses);

      const isSuccess = !!find('deposit.success');
      if (isSuccess && !wasSuccess) successes += 1;
      wasSuccess = isSuccess;
      expect(successes).toBeLessThanOrEqual(all.filter(({ status }) => status === 'APPROVED').length);

      const own = all.filter(({ player: email }) => email === PLAYERS[player % 2]);
      if (find('deposit.failure')) expect(own.at(-1)?.status).not.toBe('APPROVED');

      const isRunning = own.some(({ id, status }) => ownDeposits.has(id) && status === 'CREATED');
      if (country === 'KE' && isRunning) expect(canPress('deposit.submit')).toBe(false);
    },
    close: () => app.unmountAsync(),
  };
}

type Player = Awaited<ReturnType<typeof start>>;
type Step = readonly [name: string, act: (player: Player) => unknown];

const fate = fc.constantFrom<Fate>('answered', 'answered', 'lost', 'cut');
const steps = (weight: number, arbitrary: fc.Arbitrary<Step>) => ({ weight, arbitrary });
const one = (name: string, act: Step[1]) => fc.constant<Step>([name, act]);

const step = fc.oneof(
  steps(
    6,
    fc.constantFrom(1, 2).map((times) => [`presses ${times} times`, (player) => player.press(times)]),
  ),
  steps(
    6,
    fate.map((how) => [`the deposit is ${how}`, (player) => player.decide(how)]),
  ),
  steps(
    5,
    fc.constantFrom(600, 1_500, 4_000, 13_000).map((ms) => [`${ms} ms pass`, () => pass(ms)]),
  ),
  steps(
    3,
    fc
      .tuple(fc.constantFrom('success', 'fail'), fc.boolean())
      .map(([end, hasPaid]) => [
        `the page ends with ${end}, paid: ${hasPaid}`,
        (player) => player.pay(`https://pay.test/deposit_${end}`, hasPaid),
      ]),
  ),
  steps(
    3,
    one('opens the deposit', (player) => player.go(MainStackRoutes.Deposit)),
  ),
  steps(
    2,
    one('leaves', (player) => player.go(MainStackRoutes.TabBar)),
  ),
  steps(
    1,
    one('wants another deposit', (player) => player.payAnew()),
  ),
  steps(
    1,
    one('the server starts anew', (player) => player.restartServer()),
  ),
  steps(
    1,
    fc.boolean().map((isOffline) => [`offline: ${isOffline}`, (player) => player.setOffline(isOffline)]),
  ),
  steps(
    1,
    fc
      .constantFrom('active' as const, 'background' as const)
      .map((state) => [state, (player) => player.setAppState(state)]),
  ),
  steps(
    1,
    fate.map((how) => [
      `the application starts anew, its deposit ${how}`,
      (player) => player.restartApp(how),
    ]),
  ),
  steps(
    1,
    one('another player signs in', (player) => player.changePlayer()),
  ),
);

test(
  'money is honest in every order',
  async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    jest.spyOn(console, 'warn').mockImplementation();
    jest.spyOn(console, 'error').mockImplementation();
    await fc.assert(
      fc.asyncProperty(
        fc.constantFrom('IN' as const, 'KE' as const),
        fc.array(step, { minLength: 4, maxLength: 24, size: 'max' }),
        async (country, order) => {
          const player = await start(country);
          await player.go(MainStackRoutes.Deposit);
          await pass(50);
          for (const [, act] of order) {
            await act(player);
            await pass(0);
            player.check();
          }
          await player.close();
        },
      ),
      { numRuns: ORDERS },
    );
  },
  60_000 + ORDERS * 3_000,
);
