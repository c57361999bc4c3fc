import { serveFromSandbox, startHook } from '@test/sandbox';
import { goTo, renderScreen } from '@test/screens';
import { seam } from '@test/seam';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { isUnsure } from './depositViews';
import { beginTransfer, dispatchDeposit, openDeposits, useDeposits } from './useDeposits';
import { REFERENCE_NUMBER_REGEX, useManualDepositSubmit } from './useManualDepositSubmit';

const server = serveFromSandbox();
const input = {
  amount: 25_000,
  currency: 'INR',
  paymentMethod: 'byHand_direpay',
  externalId: 'ABCDEF123456',
};
const refusal = (key: string) => ({ errors: [{ message: 'x', extensions: { key } }] });
const open = { data: { checkActiveManualDeposit: { success: false } } };
const none = { data: { checkActiveManualDeposit: { success: true } } };
const taken = { data: { createDeposit: { transactionId: '1', redirectUrl: null, externalId: null } } };
const LOST = new TypeError('Network request failed');
const PROXY_FAULT = { errors: [{ message: 'upstream request timeout' }] };
const USED = refusal('paymentGateway.errors.external_id_already_used');

const pass = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

/** A player who has made his transfer. Returns what he reads after sending its reference. */
async function start() {
  useAuth.setState({ isAuth: true });
  const now = await startHook(useManualDepositSubmit);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  server.answer({ CheckActiveManualDeposit: none });
  act(() => {
    openDeposits();
    beginTransfer({ methodId: 'byHand', amount: '250' });
  });
  await pass(100);
  act(() => dispatchDeposit({ type: 'transferMoved', place: 'confirm' }));

  return async (CreateDeposit: object, CheckActiveManualDeposit: object, ms = 15_000) => {
    server.answer({ CreateDeposit, CheckActiveManualDeposit });
    act(() => now().submit(input));
    await pass(ms);
    const state = useDeposits.getState();
    if (state.transfer?.place === 'arrived') return 'arrived';
    return now().problem ?? now().error ?? (isUnsure(state) ? 'not known' : now().loading && 'busy');
  };
}

afterEach(() => jest.useRealTimers());

const INVALID = 'The UTR number looks invalid. Please check and try again, or contact ';
test.each([
  ['taken', taken, none, 'arrived'],
  ['taken, but the answer got lost', LOST, open, 'arrived'],
  ['lost, and perhaps on its way', LOST, none, 'not known'],
  ['lost behind a proxy', PROXY_FAULT, none, 'not known'],
  ['nobody knows where', PROXY_FAULT, LOST, 'not known'],
  ['used already', USED, open, INVALID],
  [
    'refused for another reason',
    refusal('paymentGateway.errors.user_blocked_by_antifraud'),
    open,
    'Something went wrong. Please check and try again, or contact ',
  ],
])('a reference that is %s', async (_, answer, check, expected) => {
  const send = await start();
  expect(await send(answer, check)).toBe(expected);
});

test('a reference that the casino takes a while to count has arrived', async () => {
  const send = await start();
  expect(await send(LOST, none, 5_000)).toBe('busy');
  server.answer({ CheckActiveManualDeposit: open });
  await pass(2_500);
  expect(useDeposits.getState().transfer?.place).toBe('arrived');
});

test.each([
  ['does not send it again when it has arrived', taken, open, 1],
  ['sends it again when it has not, and hears that it has', USED, none, 2],
])('after a lost answer the next press %s', async (_, answer, check, sent) => {
  const send = await start();
  expect(await send(LOST, none)).toBe('not known');
  expect(await send(answer, check)).toBe('arrived');
  expect(server.sentOf('CreateDeposit')).toHaveLength(sent);
});

test('without a network nothing is sent, and a lost answer stays in doubt', async () => {
  const send = await start();
  await send(LOST, none);
  seam.setNetwork({ isConnected: false, isInternetReachable: false });
  expect(await send(taken, none)).toMatch(/nothing was sent/i);
  expect([isUnsure(useDeposits.getState()), server.sentOf('CreateDeposit').length]).toEqual([true, 1]);
});

test.each([
  ['Deposit', true],
  ['Game', false],
])('a player who is on the screen %s when a transfer is barred reads why: %s', async (route, isTold) => {
  await renderScreen({ Deposit: () => null, Game: () => null });
  server.answer({ CheckActiveManualDeposit: open });
  openDeposits();
  beginTransfer({ methodId: 'byHand', amount: '250' });
  await goTo(route);
  await waitFor(() => expect(useDeposits.getState().transfer).toBeUndefined());
  expect(!!screen.queryByText(/^A pending manual deposit/)).toBe(isTold);
});

test.each([
  ['A1b2C3d4E5f6', true],
  ['A'.repeat(22), true],
  ['A'.repeat(11), false],
  ['A'.repeat(23), false],
  ['ABCDEF 123456', false],
])('the reference %s is one: %s', (text, isOne) => expect(REFERENCE_NUMBER_REGEX.test(text)).toBe(isOne));
