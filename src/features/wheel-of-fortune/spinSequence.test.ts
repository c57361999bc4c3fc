import type { OperationDefinitionNode } from 'graphql';
import { apolloClient } from '@/shared/api';
import { registerSession, tellFollowers } from '@/shared/session';
import { useWheel, useWheelModal } from '.';
import { MIN_SETTLE_MS } from './useWheelModal';

const START = Date.UTC(2030, 0, 1);
const resetAt = new Date(START + 86_400_000).toISOString();

type Spin = { spinId: string; wheelId: string; spinDurationMs: number };
/** Each player's spins by their keys, as the server has them. */
let spins: Map<string, Spin>;
let shown: Set<string>;
let player: number;
/** Changes with each session and each start of the application. */
let epoch: number;
/** Decides what happens to the next spin's request. */
let network: () => { delay: number; isLost: boolean };

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const wheel = () => useWheel.getState();
const modal = () => useWheelModal.getState();

async function serve(request: { query?: unknown; mutation?: unknown; variables?: Record<string, string> }) {
  const document = (request.query ?? request.mutation) as { definitions: OperationDefinitionNode[] };
  const asking = player;
  const own = () => [...spins].filter(([key]) => key.startsWith(`${asking}:`)).map(([, spin]) => spin);
  switch (document.definitions[0]?.name?.value) {
    case 'WheelBoard':
      return {
        data: {
          wheelCampaign: { campaignId: 'c' },
          wheelState: { status: 'ELIGIBLE', spinsRemaining: 9, resetAt },
        },
      };
    case 'WheelPendingSpinResult': {
      const pending = own().findLast(({ spinId }) => !shown.has(spinId));
      return { data: { wheelPendingSpinResult: pending ? result(pending) : null } };
    }
    case 'MarkWheelSpinResultShown':
      shown.add(request.variables?.spinId ?? '');
      return { data: { markWheelSpinResultShown: true } };
    case 'SpinWheel': {
      const { delay, isLost } = network();
      const key = `${asking}:${request.variables?.idempotencyKey}`;
      const spin = spins.get(key) ?? {
        spinId: `${asking}-${spins.size}`,
        sector: { type: 'BONUS' },
        wheelId: 'w',
        spinDurationMs: 4_000,
      };
      spins.set(key, spin);
      await wait(delay);
      if (isLost) throw new TypeError('Network request failed');
      return { data: { spinWheel: result(spin) } };
    }
    default:
      return { data: {} };
  }
}

const result = (spin: Spin) => ({ ...spin, grantStatus: 'GRANTED', spinsRemaining: 8, resetAt });

beforeEach(async () => {
  jest.useFakeTimers({ now: START });
  [spins, shown, player, epoch] = [new Map(), new Set(), 0, 0];
  network = () => ({ delay: 100, isLost: false });
  jest.spyOn(apolloClient, 'query').mockImplementation(serve as never);
  jest.spyOn(apolloClient, 'mutate').mockImplementation(serve as never);
  registerSession({ epoch: () => epoch } as Parameters<typeof registerSession>[0]);
  await tellFollowers('onEnded');
  await wheel().loadWheel();
});

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('from the press to the result; nothing can be closed or pressed on the way', async () => {
  const first = modal().startSpin();
  await expect(modal().startSpin()).resolves.toMatchObject({ ok: false });
  await pass(100);
  await expect(first).resolves.toEqual({ ok: true });
  modal().open();
  modal().close();
  expect(modal()).toMatchObject({ isOpen: true, phase: 'animating', settleDurationMs: 3_900 });
  modal().settleSpin();
  expect(modal()).toMatchObject({ phase: 'idle', resultSpin: { spinId: '0-0' }, idempotencyKey: null });
  expect(spins.size).toBe(1);
});

test('a lost answer: the next press repeats the same spin, unless its period has ended', async () => {
  network = () => ({ delay: 10, isLost: true });
  const press = async () => {
    void modal().startSpin();
    await pass(10);
  };
  await press();
  await press();
  expect(spins.size).toBe(1);
  useWheel.setState({ state: { resetAt: 'another' } as never });
  await press();
  expect(spins.size).toBe(2);
});

test('a prize whose spin got no answer reaches the balance with its result', async () => {
  network = () => ({ delay: 10, isLost: true });
  void modal().startSpin();
  await pass(10);
  await wheel().refreshWheel();
  const isProfile = (call: unknown[]) => JSON.stringify(call).includes('"Profile"');
  const loads = () => jest.mocked(apolloClient.query).mock.calls.filter(isProfile).length;
  const before = loads();
  modal().restoreResult(wheel().pendingResult as never);
  expect(loads()).toBe(before + 1);
});

test('a late answer gets the shortest stop, and an animation that never ends is cut off', async () => {
  network = () => ({ delay: 9_000, isLost: false });
  void modal().startSpin();
  await pass(9_000);
  expect(modal().settleDurationMs).toBe(MIN_SETTLE_MS);
  await pass(MIN_SETTLE_MS + 2_000);
  expect(modal().phase).toBe('idle');
});

test('in any order of events each spin is shown once, to its own player, and no press lasts a minute', async () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const seen: string[] = [];
  let busySince: number | undefined;

  /** The open sheet: shows results, also those not seen before, and reports them to the server. */
  const look = () => {
    const { isOpen, phase, resultSpin, restoreResult, dismissResult } = modal();
    busySince = phase === 'idle' ? undefined : (busySince ?? Date.now());
    expect(Date.now() - (busySince ?? Date.now())).toBeLessThan(60_000);
    if (!isOpen) return;
    if (resultSpin) {
      seen.push(resultSpin.spinId);
      expect(resultSpin.spinId.split('-')[0]).toBe(String(player));
      void wheel().confirmResultShown(resultSpin.spinId);
      dismissResult();
    } else if (phase === 'idle' && wheel().pendingResult) {
      restoreResult(wheel().pendingResult as never);
    }
  };

  network = () => ({ delay: [50, 3_000, 39_990, 70_000][random(4)] ?? 0, isLost: random(3) === 0 });
  for (let step = 0; step < 4_000; step++) {
    const event = random(14);
    if (event < 4) void (modal().isOpen && modal().startSpin());
    else if (event === 4) modal().settleSpin();
    else if (event === 5) void wheel().refreshWheel();
    else if (event === 6) modal().open();
    else if (event === 7) modal().close();
    else if (event === 8 && random(5) === 0) {
      // Half of the time another player signs in, else the application is killed and restarted.
      player += random(2);
      epoch += 1;
      busySince = undefined;
      await tellFollowers('onEnded');
      void wheel().loadWheel();
    } else await pass([1, 400, 5_000, 20_000][random(4)] ?? 0);
    look();
  }
  // Everything that was sent has arrived, and the last player has seen all of his prizes.
  network = () => ({ delay: 0, isLost: false });
  modal().open();
  for (let round = 0; round < 4; round++) {
    await pass(80_000);
    void wheel().refreshWheel();
    await pass(0);
    look();
    look();
  }
  const won = [...spins.values()].filter(({ spinId }) => spinId.startsWith(`${player}-`));
  expect(won.filter(({ spinId }) => !seen.includes(spinId))).toEqual([]);
  expect(new Set(seen).size).toBe(seen.length);
  expect(seen.length).toBeGreaterThan(100);
});
