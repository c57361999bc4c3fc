import { readTransactionStatus } from './transactionStatus';

test.each([
  ['running', ['created', 'PENDING', 'pending', 'Sent_To_Payment_System', '', null]],
  ['success', ['success', 'SUCCESS', 'APPROVED']],
  ['failure', ['failed', 'Rejected', 'canceled', 'session_timeout', 'rejected_by_system']],
  ['unknown', ['rollbacked', 'on_the_moon']],
])('a deposit counts as %s with each of %j', (state, statuses) => {
  expect(new Set(statuses.map(readTransactionStatus))).toEqual(new Set([state]));
});
