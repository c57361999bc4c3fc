/**
 * In any order of sign-ins, sign-outs, requests, answers and writes of the secure store: no request carries another
 * session's token or waits for ever, and what is stored matches the state.
 */

import '@test/orders';
import { accessToken } from '@test/accessToken';
import { seam } from '@test/seam';
import fc from 'fast-check';
import { apolloClient } from '@/shared/api';
import { network } from '@/shared/platform/network';
import { secureStore } from '@/shared/platform/secureStore';
import { performLogout } from './logout';
import { getRequestAccessToken, recoverFromAuthError } from './requestToken';
import { initialSession } from './sessionMachine';
import { readTokenPair } from './tokenStorage';
import { useAuth } from './useAuth';

jest.mock('@/shared/api', () => ({
  ...jest.requireActual('@/shared/api'),
  apolloClient: { mutate: jest.fn(), query: jest.fn(async () => ({})) },
  renewQueries: jest.fn(),
}));

type Job = { settle: (outcome: Outcome) => void };
type Outcome = 'good' | 'failed' | 'refused';
type Sent = { epoch: number; token: string | undefined };

function createWorld() {
  let tokens = 0;
  let players = 0;
  let hasStoreFailed = false;
  let waiting = 0;
  const jobs: Job[] = [];
  const sent: Sent[] = [];
  const refreshedWith: [player: number, tokenOf: number][] = [];
  const playerOfEpoch = new Map<number, number>();

  const issue = (player: number) => {
    tokens += 1;
    return { accessToken: accessToken(100, { player, tokens }), refreshToken: `${player}/${tokens}` };
  };
  const playerOf = (token = '') => JSON.parse(atob(token.split('.')[1] ?? '')).player as number;

  /** A job that ends when the generated order says so. */
  const atItsTurn = <T>(finish: (outcome: Outcome) => T) =>
    new Promise<T>((resolve, reject) => {
      jobs.push({
        settle(outcome) {
          try {
            resolve(finish(outcome));
          } catch (failure) {
            reject(failure);
          }
        },
      });
    });

  const { secrets } = seam.state;
  /** Reads succeed: a start that cannot read leaves the pair to the next one. */
  const storeJob = <T>(work: () => T) =>
    atItsTurn((outcome) => {
      if (outcome === 'good') return work();
      hasStoreFailed = true;
      throw new Error('The secure store failed');
    });
  jest
    .spyOn(secureStore, 'read')
    .mockImplementation((service = '') => atItsTurn(() => secrets.get(service) ?? null));
  jest
    .spyOn(secureStore, 'write')
    .mockImplementation((username, password, service = '') =>
      storeJob(() => void secrets.set(service, { username, password })),
    );
  jest
    .spyOn(secureStore, 'remove')
    .mockImplementation((service = '') => storeJob(() => void secrets.delete(service)));
  jest.spyOn(network, 'read').mockImplementation(async () => seam.state.network);
  jest.mocked(apolloClient.mutate).mockImplementation(async ({ variables, context }) => {
    if (!variables?.refreshToken) return { data: {} };
    const player = Number(variables.refreshToken.split('/')[0]);
    refreshedWith.push([player, playerOf(context?.headers?.Authorization)]);
    return atItsTurn((outcome) => {
      if (outcome === 'good') return { data: { refreshToken: issue(player) } };
      if (outcome === 'failed') throw new TypeError('Network request failed');
      const errors = [{ extensions: { key: 'pam.errors.invalid_token' } }];
      throw Object.assign(new Error(), { name: 'CombinedGraphQLErrors', errors });
    });
  });

  async function send(epoch: number) {
    waiting += 1;
    const token = await getRequestAccessToken('Profile', epoch).catch(() => undefined);
    waiting -= 1;
    sent.push({ epoch, token });
  }

  /** Lets everything that is running succeed, the pauses between attempts included. */
  async function finishJobs() {
    for (let calm = 0; calm < 2; calm += 1) {
      await flush();
      while (jobs.length > 0) {
        calm = 0;
        jobs.shift()?.settle('good');
        await flush();
      }
      jest.advanceTimersByTime(1_500);
    }
  }

  return {
    storePlayer(player: number) {
      playerOfEpoch.set(0, player);
      const password = JSON.stringify(issue(player));
      secrets.set('AUTH_TOKENS_SERVICE', { username: 'AUTH_TOKENS', password });
    },
    signIn() {
      players += 1;
      const { accessToken, refreshToken } = issue(players);
      void useAuth.getState().setTokenAfterAuth(accessToken, refreshToken);
      playerOfEpoch.set(useAuth.getState().epoch, players);
    },
    send: () => void send(useAuth.getState().epoch),
    /** The server refuses a token that a request was sent with. */
    async refuse(index: number) {
      const request = sent[index % sent.length];
      if (request && (await recoverFromAuthError(request.token, request.epoch))) await send(request.epoch);
    },
    settle(index: number, outcome: Outcome) {
      jobs.splice(index % jobs.length, 1)[0]?.settle(outcome);
    },
    expectSessionsApart() {
      for (const [player, tokenOf] of refreshedWith) expect(tokenOf).toBe(player);
      for (const { epoch, token } of sent) {
        if (token)
          expect({ epoch, player: playerOf(token) }).toEqual({ epoch, player: playerOfEpoch.get(epoch) });
      }
    },
    async expectSettled() {
      await finishJobs();
      expect(waiting).toBe(0);
      const { isAuth, accessToken, refreshToken, epoch } = useAuth.getState();
      const present = isAuth ? { accessToken, refreshToken } : undefined;
      if (present) expect(playerOf(accessToken)).toBe(playerOfEpoch.get(epoch));

      const nextStart = readTokenPair();
      await finishJobs();
      // A store that failed may have lost the pair; it never gives another one.
      expect([present, hasStoreFailed ? undefined : present]).toContainEqual(await nextStart);
    },
  };
}

type World = ReturnType<typeof createWorld>;
const flush = () => new Promise(setImmediate);
const index = fc.nat(9);
const outcome = fc.constantFrom<Outcome>('good', 'good', 'good', 'failed', 'refused');

const step = fc.oneof(
  { weight: 2, arbitrary: fc.constant(['signs in', (world: World) => world.signIn()] as const) },
  { weight: 1, arbitrary: fc.constant(['signs out', () => void useAuth.getState().logout()] as const) },
  {
    weight: 2,
    arbitrary: fc.constant(['is mounted anew', () => void useAuth.getState().loadToken()] as const),
  },
  { weight: 1, arbitrary: fc.constant(['says farewell', () => void performLogout()] as const) },
  { weight: 4, arbitrary: fc.constant(['a request leaves', (world: World) => world.send()] as const) },
  {
    weight: 2,
    arbitrary: index.map((i) => [`request ${i} is refused`, (world: World) => void world.refuse(i)] as const),
  },
  {
    weight: 8,
    arbitrary: fc
      .tuple(index, outcome)
      .map(([i, how]) => [`job ${i}: ${how}`, (world: World) => world.settle(i, how)] as const),
  },
  {
    weight: 3,
    arbitrary: fc
      .constantFrom(600, 11_000, 65_000)
      .map((ms) => [`${ms} ms pass`, () => void jest.advanceTimersByTime(ms)] as const),
  },
  {
    weight: 1,
    arbitrary: fc
      .constantFrom('active' as const, 'background' as const)
      .map((state) => [state, () => seam.setAppState(state)] as const),
  },
);

test('sessions never mix in any order of events', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  await fc.assert(
    fc.asyncProperty(
      fc.boolean(),
      fc.array(step, { maxLength: 60, size: 'max' }),
      async (hasStoredPlayer, steps) => {
        seam.reset();
        useAuth.setState({ ...initialSession, ready: false });
        const world = createWorld();
        if (hasStoredPlayer) world.storePlayer(-1);
        void useAuth.getState().initialLoad();
        for (const [, act] of steps) {
          act(world);
          await flush();
        }
        seam.setAppState('active');
        await world.expectSettled();
        world.expectSessionsApart();
      },
    ),
    { numRuns: 500 },
  );
}, 60_000);
