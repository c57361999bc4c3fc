import { type DisplayStatus, getWithdrawalStatuses } from '@/entities/transactions';
import type { ParseKeys } from '@/shared/i18n';
import type { FilterOption } from '@/shared/ui';

/** The player filters by the words that he reads on the rows; the server has several for each. */
const FILTERS = {
  PENDING: ['filters.pending', 'pending'],
  PROCESSING: ['filters.processing', 'processing'],
  FAILED: ['filters.failed', 'failed'],
  CANCELLED_BY_USER: ['filters.cancelled', 'cancelled'],
  REJECTED: ['filters.rejected', 'rejected'],
  COMPLETED: ['filters.completed', 'completed'],
} as const satisfies Record<string, [ParseKeys<'withdrawals'>, DisplayStatus]>;

export const withdrawalFilters = (t: (key: ParseKeys<'withdrawals'>) => string): FilterOption[] =>
  Object.entries(FILTERS).map(([value, [title]]) => ({ value, title: t(title) }));

/** The statuses to ask for; undefined asks for all, also for those that we do not know. */
export function getFilteredStatuses(selected: readonly FilterOption[]): string[] | undefined {
  const names = Object.keys(FILTERS) as (keyof typeof FILTERS)[];
  const chosen = names.filter((name) => selected.some(({ value }) => value === name));
  if (chosen.length === 0 || chosen.length === names.length) return undefined;
  return chosen.flatMap((name) => getWithdrawalStatuses(FILTERS[name][1]));
}
