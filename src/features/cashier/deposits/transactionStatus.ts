import { findStatus } from '@/entities/transactions';

export type TransactionState = 'running' | 'success' | 'failure' | 'unknown';

const STATES = {
  pending: 'running',
  processing: 'running',
  approved: 'success',
  completed: 'success',
  rejected: 'failure',
  failed: 'failure',
  cancelled: 'failure',
} as const;

/** What the status of a deposit's transaction means. An unknown one is neither a success nor a failure. */
export function readTransactionStatus(status: string | null | undefined): TransactionState {
  if (!status || /^created$/i.test(status)) return 'running';
  // Histories call a deposit that was taken back completed.
  if (/^rollbacked$/i.test(status)) return 'unknown';
  const known = findStatus(status);
  return known ? STATES[known] : 'unknown';
}
