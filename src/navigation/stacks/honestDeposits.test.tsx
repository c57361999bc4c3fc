/**
 * Random orders of lost and late answers, restarts and double presses. Each press makes at most one deposit, a
 * success is shown only when the casino has the money, a failure only when it has not, and nobody who may be paying
 * on his phone or in another application sees a form or a reminder that asks him to pay. `ORDERS=1000` tries more
 * orders than each test run has time for.
 */
import '@test/orders';
import { createMoneyWorld, type Fate } from '@test/moneyWorld';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { resetStores } from '@test/stores';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import fc from 'fast-check';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { useRetentionModal } from '@/features/retention';
import { DepositStackRoutes, MainStackRoutes } from '@/navigation/routes';
import { apolloClient } from '@/shared/api';
import { getSiteHosts } from '@/shared/lib/getSiteHosts';
import { DepositStackNavigator } from './DepositStackNavigator';

// The fields have tests of their own.
jest.mock('@/features/payment-form/PaymentForm', () => ({ PaymentForm: () => null }));

const ORDERS = Number(process.env.ORDERS ?? 40);
/** What has happened to it when the payment page ends. */
type Money = 'there' | 'refused' | 'under way';

const SCREENS = { [MainStackRoutes.TabBar]: () => null, [MainStackRoutes.Deposit]: DepositStackNavigator };
const PLAYERS = ['player@demo.test', 'migrated@demo.test'] as const;

/** Starts something that waits for the network, and that finishes by itself without one. */
const begin = (job: () => Promise<unknown>) => act(async () => void job().catch(() => {}));
const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const find = (testID: string) => screen.queryByTestId(testID);
const canPress = (testID: string) => !!find(testID) && !find(testID)?.props.accessibilityState?.disabled;

/**
 * Payment pages on a screen of their own, payments on the phone, and payment pages as a second step; all have other
 * methods too.
 */
const COUNTRIES = ['IN', 'KE', 'AU'] as const;

async function start(country: (typeof COUNTRIES)[number]) {
  seam.reset();
  resetStores();
  await apolloClient.clearStore();
  const world = createMoneyWorld(country, ['CreateDepositAsync', 'CreateDeposit']);
  let player = 0;
  let presses = 0;
  let successes = 0;
  let wasSuccess = false;
  /** Manual transfers: those whose details the player has seen, and the casino's count at the last press. */
  let transfers = 0;
  let wasTransfer = false;
  let before = 0;
  let references = 0;
  /** Presses whose requests are waiting, and the deposits that they made, by session. */
  let session = 0;
  const sent: number[] = [];
  let ownDeposits = new Set<string>();
  /** Deposits whose ids the application knows. */
  const heard = new Set<string>();
  let isLastHeard = false;

  const signIn = async () => {
    const { accessToken, refreshToken } = world.signIn(PLAYERS[player % 2] as string);
    await begin(() => useAuth.getState().setTokenAfterAuth(accessToken, refreshToken));
    await pass(100);
  };
  const open = async () => {
    const app = renderScreen(SCREENS);
    let isOpen = false;
    void app.then(() => (isOpen = true));
    // It may wait for the retry of a request that failed before.
    while (!isOpen) {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(100);
    }
    return app;
  };
  await signIn();
  let app = await open();

  const deposits = () => world.ledger().filter(({ flow }) => flow === 'deposit');
  const countTransfers = () => deposits().filter(({ method }) => method === 'byHand').length;
  /** He has been asked for the money on his phone, or sent to his wallet. */
  const isPaidOutside = ({ id, method }: { id: string; method: string }) =>
    method.includes('mobile') || seam.state.openedUrls.some((url) => url.endsWith(`?id=${id}`));
  const isByHand = () => !!find('paymentMethod.deposit-byHand-direpay');
  const noteRequests = () => {
    while (sent.length < world.countWaiting()) sent.push(session);
  };
  const decide = async (fate: Fate) => {
    noteRequests();
    const count = deposits().length;
    await act(async () => world.decide(fate));
    const [made] = deposits().slice(count);
    if (sent.shift() === session && made) ownDeposits.add(made.id);
    isLastHeard = !!made && fate === 'answered';
    if (made && isLastHeard) heard.add(made.id);
  };

  return {
    async press(times: number) {
      if (!canPress('deposit.submit')) return;
      const consent = find('deposit.termsAgreement.checkbox');
      if (consent && !consent.props.accessibilityState?.checked)
        await act(async () => void fireEvent.press(consent));
      const reference = find('deposit.reference');
      // One that got lost is still in its field.
      if (reference && !reference.props.value) {
        references += 1;
        await act(async () => void fireEvent.changeText(reference, `REFERENCE${10_000 + references}`));
      }
      // The first steps of a manual transfer send nothing.
      if (reference || !isByHand()) presses += 1;
      before = countTransfers();
      await act(async () => {
        for (let press = 0; press < times; press += 1) fireEvent.press(screen.getByTestId('deposit.submit'));
      });
      noteRequests();
    },
    async choose(index: number) {
      if (!canPress('deposit.allMethods')) return;
      await act(async () => void fireEvent.press(screen.getByTestId('deposit.allMethods')));
      const methods = within(screen.getByTestId('paymentMethods')).getAllByTestId(/^paymentMethod\./);
      await act(async () => void fireEvent.press(methods[index % methods.length] as never));
    },
    /** Up to the press that creates the deposit. */
    async prepare(index: number) {
      await this.choose(index);
      for (let step = 0; isByHand() && step < 2; step += 1) {
        await this.press(1);
        await pass(500);
      }
    },
    async goBack() {
      const button = screen.queryAllByLabelText('Back').at(-1);
      if (button) await act(async () => void fireEvent.press(button));
    },
    decide,
    pass,
    /** Without it few orders would get as far as the payment page, or a payment elsewhere. */
    async reach(ms: number) {
      if (world.countWaiting() === 0) return;
      await decide('answered');
      await pass(ms);
    },
    async pay(url: string, money: Money) {
      const page = find('depositGate.page') ?? find('deposit.paymentStep.page');
      if (!page) return;
      if (money !== 'under way') world.settleNewest(money === 'refused');
      await act(async () => page.props.onNavigate({ url, canGoBack: false }));
    },
    /** On his phone or in his wallet, while the application shows anything. */
    async payOutside() {
      const newest = deposits().at(-1);
      if (newest && isPaidOutside(newest)) world.settleNewest();
    },
    /** The provider sends him back by a link, whatever the casino knows. Without an id the link alone decides. */
    async followLink(success: boolean) {
      if (!find('deposit.pending') || !isLastHeard) return;
      const params = { screen: DepositStackRoutes.Response, params: { success } };
      await goTo(MainStackRoutes.Deposit, params);
    },
    restartServer: world.restartServer,
    setOffline: world.setOffline,
    setAppState: (state: 'active' | 'background') => act(async () => seam.setAppState(state)),
    go: (where: typeof MainStackRoutes.Deposit | typeof MainStackRoutes.TabBar) => goTo(where),
    async payAnew() {
      if (!canPress('deposit.pending.new')) return;
      ownDeposits.clear();
      await act(async () => void fireEvent.press(screen.getByTestId('deposit.pending.new')));
    },
    async restartApp(fate: Fate) {
      await app.unmountAsync();
      while (world.countWaiting() > 0) await decide(fate);
      resetStores();
      seam.setAppState('active');
      world.setOffline(false);
      app = await open();
      await begin(() => useAuth.getState().initialLoad());
      await pass(100);
    },
    async changePlayer() {
      await goTo(MainStackRoutes.TabBar);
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
      const newest = own.at(-1);
      // A page or link decides only for a deposit without an id.
      if (newest && find('deposit.failure'))
        expect(newest.status).toBe(heard.has(newest.id) ? 'REJECTED' : 'CREATED');

      const isTransfer = !!screen.queryByText(/^Deposit was successfully created/);
      if (isTransfer && !wasTransfer) transfers += 1;
      wasTransfer = isTransfer;
      expect(transfers).toBeLessThanOrEqual(countTransfers());
      if (screen.queryByText(/^Something went wrong. Please check/)) expect(countTransfers()).toBe(before);
      // Each of his references is his own, so the casino refuses one only when it has it from him.
      expect(screen.queryByText(/^The UTR number looks invalid/)).toBeNull();

      const isRunning = own.some(
        (deposit) => ownDeposits.has(deposit.id) && deposit.status === 'CREATED' && isPaidOutside(deposit),
      );
      if (isRunning) expect(canPress('deposit.submit')).toBe(false);
      if (isRunning || sent.includes(session))
        expect(useRetentionModal.getState().scheduledType).toBeUndefined();
    },
    countTold: () => ({ successes, transfers }),
    async close() {
      await app.unmountAsync();
      // A late answer would disturb the next order.
      while (world.countWaiting() > 0) await decide('cut');
    },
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
      .tuple(fc.constantFrom('success', 'fail'), fc.constantFrom<Money>('there', 'refused', 'under way'))
      .map(([end, money]) => [
        `the page ends with ${end}, the money is ${money}`,
        async (player) => {
          await player.reach(1_500);
          await player.pay(`https://${getSiteHosts()[0]}/deposit_${end}`, money);
          await pass(100);
        },
      ]),
  ),
  steps(
    2,
    fc.boolean().map((success) => [
      `a link says success: ${success}`,
      async (player) => {
        await player.reach(13_000);
        await player.followLink(success);
        await pass(100);
      },
    ]),
  ),
  steps(
    4,
    one('pays without a hitch', async (player) => {
      await player.decide('answered');
      await pass(1_500);
      await player.payOutside();
      await player.pay(`https://${getSiteHosts()[0]}/deposit_success`, 'there');
      await pass(4_000);
    }),
  ),
  steps(
    2,
    one('pays outside', (player) => player.payOutside()),
  ),
  steps(
    3,
    one('opens the deposit', (player) => player.go(MainStackRoutes.Deposit)),
  ),
  steps(
    3,
    fc.nat({ max: 4 }).map((index) => [`chooses method ${index}`, (player) => player.choose(index)]),
  ),
  steps(
    2,
    one('goes back', (player) => player.goBack()),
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

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test('a player who pays while the application is closed learns the result at the next start', async () => {
  const player = await start('IN');
  await player.go(MainStackRoutes.Deposit);
  await player.prepare(0);
  await player.press(1);
  await player.decide('answered');
  await pass(1_500);
  await player.pay('https://bank.example/confirmed', 'there');
  await player.restartApp('answered');
  await player.go(MainStackRoutes.Deposit);
  await pass(500);
  expect(find('deposit.success')).toBeTruthy();
  await player.close();
});

test('a player who makes his transfer while the application is closed continues with its reference', async () => {
  const player = await start('IN');
  await player.go(MainStackRoutes.Deposit);
  await pass(50);
  await player.choose(2);
  await player.press(1);
  await pass(500);
  expect(find('deposit.manualDetails.description')).toBeTruthy();
  await player.restartApp('answered');
  await player.go(MainStackRoutes.Deposit);
  await pass(500);
  expect(find('deposit.manualDetails.description')).toBeTruthy();
  await player.press(1);
  await pass(500);
  expect(find('deposit.reference')).toBeTruthy();
  await player.close();
});

test('a player who may have been asked for money on his phone sees no form, also after a restart', async () => {
  const player = await start('KE');
  await player.go(MainStackRoutes.Deposit);
  await player.prepare(0);
  await player.press(1);
  await player.decide('lost');
  await pass(500);
  expect([!!find('deposit.pending'), !!find('deposit.submit')]).toEqual([true, false]);
  await player.restartApp('answered');
  await player.go(MainStackRoutes.Deposit);
  await pass(500);
  expect([!!find('deposit.pending'), !!find('deposit.submit')]).toEqual([true, false]);
  await player.close();
});

test('a player who is elsewhere when his money arrives learns of it when he opens the deposit again', async () => {
  const player = await start('KE');
  await player.go(MainStackRoutes.Deposit);
  await player.prepare(0);
  await player.press(1);
  await player.decide('answered');
  await player.go(MainStackRoutes.TabBar);
  const before = useProfile.getState().profile?.balance?.amount;
  await player.payOutside();
  await pass(20_000);
  expect(useProfile.getState().profile?.balance?.amount).toBeGreaterThan(Number(before));
  await player.go(MainStackRoutes.Deposit);
  await pass(500);
  expect(find('deposit.success')).toBeTruthy();
  await player.close();
});

test('the next player sees nothing of a running deposit, also when late answers arrive', async () => {
  const player = await start('KE');
  await player.go(MainStackRoutes.Deposit);
  await player.prepare(0);
  await player.press(1);
  await player.changePlayer();
  await player.decide('answered');
  await player.go(MainStackRoutes.Deposit);
  await pass(13_000);
  expect([!!find('deposit.pending'), canPress('deposit.submit')]).toEqual([false, true]);
  await player.close();
});

test(
  'deposits are reported correctly in every order of events',
  async () => {
    const told = { successes: 0, transfers: 0 };
    await fc.assert(
      fc.asyncProperty(
        fc.constantFrom(...COUNTRIES),
        fc.nat({ max: 4 }),
        fc.noBias(fc.array(step, { minLength: 4, maxLength: 24, size: 'max' })),
        async (country, method, order) => {
          const player = await start(country);
          await player.go(MainStackRoutes.Deposit);
          await pass(50);
          await player.prepare(method);
          await player.press(1);
          for (const [, act] of order) {
            await act(player);
            await pass(0);
            player.check();
          }
          const { successes, transfers } = player.countTold();
          told.successes += successes;
          told.transfers += transfers;
          await player.close();
        },
      ),
      { numRuns: ORDERS },
    );
    // Most orders must reach a deposit, or the test proves nothing.
    expect(told.successes).toBeGreaterThan(ORDERS / 10);
    expect(told.transfers).toBeGreaterThan(0);
  },
  60_000 + ORDERS * 3_000,
);
