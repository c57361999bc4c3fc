import { seam } from '@test/seam';
import { renderHook } from '@testing-library/react-native';
import type { OperationDefinitionNode } from 'graphql';
import { useAuth } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { useWheel, useWheelModal, useWheelOpenRequest } from '.';
import { getWheelEntry, type SpinResult, WHEEL_ERROR } from './model';
import { useWheelResetRefresh } from './useWheelAvailability';

const START = Date.UTC(2030, 0, 1);
const after = (seconds: number) => new Date(START + seconds * 1_000).toISOString();

const state = { status: 'ELIGIBLE', spinsRemaining: 2, resetAt: after(3_600) };
const result = (more: object = {}) =>
  ({
    spinId: 's1',
    sector: { type: 'BONUS' },
    grantStatus: 'GRANTED',
    spinsRemaining: 1,
    resetAt: after(3_600),
    ...more,
  }) as SpinResult;

/** The server's answer to each operation: data, a failure, or a function that returns one of them. */
let server: Record<string, unknown>;
let sent: string[];

async function answer({ query, mutation }: { query?: unknown; mutation?: unknown }) {
  const document = (query ?? mutation) as { definitions: OperationDefinitionNode[] };
  const name = document.definitions[0]?.name?.value ?? '';
  sent.push(name);
  const entry = server[name];
  const data = await (typeof entry === 'function' ? entry() : entry);
  if (data instanceof Error) throw data;
  return { data };
}

const refusal = (key: string) =>
  Object.assign(new Error(), { name: 'CombinedGraphQLErrors', errors: [{ extensions: { key } }] });
const wheel = () => useWheel.getState();
const settle = (seconds = 0) => jest.advanceTimersByTimeAsync(seconds * 1_000);

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  sent = [];
  server = {
    WheelBoard: { wheelCampaign: { campaignId: 'c' }, wheelState: state },
    WheelPendingSpinResult: { wheelPendingSpinResult: null },
    SpinWheel: { spinWheel: result() },
    MarkWheelSpinResultShown: { markWheelSpinResultShown: true },
  };
  jest.spyOn(apolloClient, 'query').mockImplementation(answer as never);
  jest.spyOn(apolloClient, 'mutate').mockImplementation(answer as never);
  wheel().reset();
});

const idle = { campaign: null, state: null, pendingResult: null, loaded: true, loadError: null };
test.each([
  ['a visitor', { ...idle, isAuth: false, loaded: false }, true, 0],
  ['a player before the first answer', { ...idle, isAuth: true, loaded: false }, false, 0],
  ['a player without a campaign', { ...idle, isAuth: true }, false, 0],
  ['a player whose wheel failed to load', { ...idle, isAuth: true, loadError: WHEEL_ERROR.network }, true, 0],
  ['a player with spins', { ...idle, isAuth: true, campaign: { campaignId: 'c' }, state }, true, 2],
  [
    'a player whose period has ended',
    { ...idle, isAuth: true, campaign: { campaignId: 'c' }, state: { ...state, resetAt: after(-1) } },
    true,
    0,
  ],
])('%s', (_, reading, visible, badgeCount) => {
  expect(getWheelEntry(reading as never)).toEqual({ visible, badgeCount });
});

test('the state after a spin wins over a refresh that began before it', async () => {
  await wheel().loadWheel();
  let answerBoard = (_: unknown) => {};
  server.WheelBoard = () => new Promise((resolve) => (answerBoard = resolve));
  void wheel().refreshWheel();
  expect(await wheel().spin('key')).toEqual({ result: result() });
  expect(await wheel().spin('another')).toEqual({ error: WHEEL_ERROR.spinNotAllowed });
  answerBoard({ wheelCampaign: null, wheelState: state });
  await settle();
  expect(wheel()).toMatchObject({ refreshing: false, spinning: true, state: { spinsRemaining: 1 } });
  expect(sent.filter((name) => name === 'SpinWheel')).toHaveLength(1);
});

test.each([
  ['the server', refusal(WHEEL_ERROR.spinRateLimited), WHEEL_ERROR.spinRateLimited, 1],
  ['a new campaign', refusal(WHEEL_ERROR.campaignChanged), WHEEL_ERROR.campaignChanged, 2],
  ['an error without a name', refusal('other'), WHEEL_ERROR.unknown, 1],
  ['an empty answer', {}, WHEEL_ERROR.network, 1],
])('a spin refused by %s', async (_, reply, error, loads) => {
  await wheel().loadWheel();
  server.SpinWheel = reply;
  expect(await wheel().spin('key')).toEqual({ error });
  expect(wheel().spinning).toBe(false);
  expect(sent.filter((name) => name === 'WheelBoard')).toHaveLength(loads);
});

test.each([
  ['BONUS', ['s1']],
  ['NO_PRIZE', []],
])('a prize that cannot be credited (%s) is told once', async (type, failures) => {
  await wheel().loadWheel();
  server.SpinWheel = { spinWheel: result({ grantStatus: 'PENDING', sector: { type } }) };
  await wheel().spin('key');
  await settle(2);
  server.SpinWheel = { spinWheel: result({ grantStatus: 'FAILED', sector: { type } }) };
  await settle(10);
  expect(wheel().pendingResult?.grantStatus).toBe('FAILED');
  expect(wheel().takeGrantFailures()).toEqual(failures);
  expect(wheel().takeGrantFailures()).toEqual([]);
  expect(sent.filter((name) => name === 'SpinWheel')).toHaveLength(3);
  // Another key would be another spin.
  const spins = jest.mocked(apolloClient.mutate).mock.calls.slice(-3);
  expect(spins.map(([{ variables }]) => variables?.idempotencyKey)).toEqual(['key', 'key', 'key']);
});

test('a result that was shown before a restart is confirmed, not shown again', async () => {
  seam.state.stored.set('wheel-result-shown:old', START - 1);
  server.WheelPendingSpinResult = { wheelPendingSpinResult: result() };
  server.MarkWheelSpinResultShown = new Error('offline');
  await wheel().loadWheel();
  expect(sent).not.toContain('MarkWheelSpinResultShown');
  await wheel().confirmResultShown('s1');
  expect(wheel().pendingResult).not.toBeNull();
  expect([...seam.state.stored.keys()]).toEqual(['wheel-result-shown:s1']);

  wheel().reset();
  server.MarkWheelSpinResultShown = { markWheelSpinResultShown: true };
  await wheel().loadWheel();
  await settle();
  expect(wheel().pendingResult).toBeNull();
});

test('the next player gets nothing of the previous one, including late answers', async () => {
  const load = wheel().loadWheel();
  useWheelModal.getState().open();
  useWheelOpenRequest.getState().request();
  void useAuth.getState().logout();
  await load;
  expect(wheel()).toMatchObject({ loaded: false, loading: false, campaign: null });
  expect([useWheelModal.getState().isOpen, useWheelOpenRequest.getState().requested]).toEqual([false, false]);
});

test.each([
  ['in ten seconds', 10, [11, 16, 21, 26]],
  ['a minute ago', -60, [5, 10, 15]],
  ['in a month', 30 * 86_400, []],
])('the period ends %s: the wheel reloads at the right times', async (_, seconds, times) => {
  server.WheelBoard = {
    wheelCampaign: { campaignId: 'c' },
    wheelState: { ...state, resetAt: after(seconds) },
  };
  await wheel().loadWheel();
  const reads: number[] = [];
  useWheel.setState({ refreshWheel: async () => void reads.push((Date.now() - START) / 1_000) });
  const { unmount } = renderHook(() => useWheelResetRefresh(true));
  await settle(60);
  expect(reads).toEqual(times);
  unmount();
});
