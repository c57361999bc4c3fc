import { act, renderHook } from '@testing-library/react-native';
import { apolloClient } from '@/shared/api';
import { useAwaitingFreespinsPolling, useGamePlayableFunds, useWatchBonusRejection } from '.';
import { calculateFormattedCountdown, useCountdown } from './useCountdown';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocused,
}));

/** The server's answer to every request, until the test changes it. */
let answer: object;
const query = jest.spyOn(apolloClient, 'query');
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1_000));
const running = (...userBonuses: object[]) => ({ activeUserBonuses: { userBonuses } });

beforeEach(() => {
  jest.useFakeTimers();
  mockFocused = true;
  query.mockReset();
  query.mockImplementation(async () => ({ data: answer }) as never);
});

test('a countdown reports its end once, and never one that was over before', async () => {
  const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1_000).toISOString();
  const onExpire = jest.fn();
  const first: string | undefined = inSeconds(2);
  const view = renderHook((target?: string) => useCountdown(target, onExpire), { initialProps: first });
  expect(view.result.current).toBe('00:00:02');
  await pass(3);
  expect([view.result.current, onExpire.mock.calls.length]).toEqual([null, 1]);

  view.rerender(inSeconds(1));
  await pass(2);
  expect(onExpire).toHaveBeenCalledTimes(1);
  view.rerender(undefined);
  view.rerender(inSeconds(-1));
  await pass(2);
  expect(onExpire).toHaveBeenCalledTimes(1);
  view.rerender(inSeconds(1));
  await pass(2);
  expect(onExpire).toHaveBeenCalledTimes(2);
});

test.each([
  [86_400, '1d 00:00:00'],
  [86_399, '23:59:59'],
  [59.9, '00:00:59'],
  [0, null],
  [Number.NaN, null],
])('%p seconds are "%s"', (seconds, text) => {
  expect(calculateFormattedCountdown(new Date(seconds * 1_000), 0)).toBe(text);
});

test('awaited free spins: the list reloads once the server has granted them', async () => {
  const reload = jest.fn(async () => {});
  const bonuses = [5, 9].map((id) => ({ id, status: 'AWAITING_FS' }));
  answer = running(...bonuses);
  const view = renderHook(useAwaitingFreespinsPolling, { initialProps: { bonuses, reload } });
  await pass(0);
  expect(query).toHaveBeenCalledTimes(1);
  answer = running({ id: 5, status: 'ACTIVE FS' }, { id: 9, status: 'AWAITING_FS' });
  await pass(6);
  expect(reload).toHaveBeenCalledTimes(1);

  await pass(300);
  expect(query).toHaveBeenCalledTimes(31);
  mockFocused = false;
  view.rerender({ bonuses, reload });
  mockFocused = true;
  view.rerender({ bonuses, reload });
  await pass(0);
  expect(query).toHaveBeenCalledTimes(32);
});

test('refused free spins: the server is asked while the player looks at the bonus, and only then', async () => {
  const modify = jest.spyOn(apolloClient.cache, 'modify');
  answer = { getUserBonus: { userBonus: { status: 'ACTIVE FS' } } };
  const bonus = { bonusId: 1, userBonusId: 2, status: 'ACTIVE', isVisible: true };
  const view = renderHook(useWatchBonusRejection, { initialProps: bonus });
  await pass(10);
  expect(query).not.toHaveBeenCalled();

  view.rerender({ ...bonus, status: 'ACTIVE FS' });
  await pass(7);
  expect(query).toHaveBeenCalledTimes(2);
  answer = { getUserBonus: { userBonus: { status: 'REJECTED_BY_PROVIDER' } } };
  await pass(20);
  expect(query).toHaveBeenCalledTimes(3);
  expect(modify).toHaveBeenCalledWith(expect.objectContaining({ id: 'UserBonus:2' }));
});

test('an empty balance: a bonus that can be played in this game is polled until it is used up', async () => {
  const bonus = { blockBonusBalance: false, bonusBalance: { amount: 5 }, casinoSettings: { games: [] } };
  answer = running(bonus);
  const game = { gameId: 7, excludeFromBonuses: false, enabled: true };
  const view = renderHook(useGamePlayableFunds, { initialProps: game });
  await pass(0);
  expect(view.result.current).toEqual({ hasUsableBonus: true, hasFreeSpins: false, resolved: true });

  const spins = { status: 'ACTIVE FS', casinoSettings: { freespinSettings: { gameIds: [7] } } };
  const others = { ...bonus, casinoSettings: { games: [{ gameId: 8 }] } };
  answer = running(spins, others, { ...bonus, blockBonusBalance: true });
  await pass(5);
  expect(view.result.current).toEqual({ hasUsableBonus: false, hasFreeSpins: true, resolved: true });

  answer = running();
  await pass(5);
  await pass(60);
  expect(view.result.current).toEqual({ hasUsableBonus: false, hasFreeSpins: false, resolved: true });
  expect(query).toHaveBeenCalledTimes(3);
  view.rerender({ ...game, enabled: false });
  expect(view.result.current.resolved).toBe(false);
});
