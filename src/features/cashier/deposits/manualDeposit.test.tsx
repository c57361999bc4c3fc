import { serveFromSandbox, startHook } from '@test/sandbox';
import { act } from '@testing-library/react-native';
import { useAuth } from '@/entities/session';
import { REFERENCE_NUMBER_REGEX, useManualDepositSubmit } from './useManualDepositSubmit';

const server = serveFromSandbox();
const deposit = {
  amount: 25_000,
  currency: 'INR',
  paymentMethod: 'byHand_direpay',
  externalId: 'ABCDEF123456',
};
const SERVER_FAULT = { errors: [{ message: 'x', extensions: { code: 'INTERNAL_SERVER_ERROR' } }] };
const refusal = (key: string) => ({ errors: [{ message: 'x', extensions: { key } }] });
const open = { data: { checkActiveManualDeposit: { success: false } } };
const none = { data: { checkActiveManualDeposit: { success: true } } };
const LOST = new TypeError('Network request failed');

test.each([
  [
    'taken',
    { data: { createDeposit: { transactionId: '1', redirectUrl: null, externalId: null } } },
    none,
    'sent',
  ],
  ['taken, but the answer got lost', LOST, open, 'sent'],
  ['lost on its way', LOST, none, 'Something went wrong. Please check and try again, or contact '],
  ['nobody knows where', SERVER_FAULT, LOST, 'unknown'],
  [
    'used already',
    refusal('paymentGateway.errors.external_id_already_used'),
    open,
    'The UTR number looks invalid. Please check and try again, or contact ',
  ],
  [
    'refused for another reason',
    refusal('paymentGateway.errors.user_blocked_by_antifraud'),
    open,
    'Something went wrong. Please check and try again, or contact ',
  ],
])('a reference that is %s', async (_, CreateDeposit, CheckActiveManualDeposit, expected) => {
  useAuth.setState({ isAuth: true });
  server.answer({ CreateDeposit, CheckActiveManualDeposit });
  const now = await startHook(() => useManualDepositSubmit('test'));
  const submit = async () => {
    const outcomes: boolean[] = [];
    await act(async () => void outcomes.push(await now().submit(deposit)));
    return outcomes[0];
  };
  const isSent = await submit();
  expect(isSent ? 'sent' : (now().problem?.status ?? now().error)).toBe(expected);

  // What may have arrived is not sent a second time.
  if (expected !== 'unknown') return;
  server.answer({ CreateDeposit, CheckActiveManualDeposit: open });
  expect(await submit()).toBe(true);
  expect(server.sentOf('CreateDeposit')).toHaveLength(1);
});

test.each([
  ['A1b2C3d4E5f6', true],
  ['A'.repeat(22), true],
  ['A'.repeat(11), false],
  ['A'.repeat(23), false],
  ['ABCDEF 123456', false],
])('the reference %s is one: %s', (text, isOne) => expect(REFERENCE_NUMBER_REGEX.test(text)).toBe(isOne));
