import type { ParseKeys } from '@/shared/i18n';
import type { FilterOption } from '@/shared/ui';

const FILTERS: readonly { value: string; title: ParseKeys<'withdrawals'>; statuses?: readonly string[] }[] = [
  { value: 'PENDING', title: 'filters.pending' },
  { value: 'PROCESSING', title: 'filters.processing' },
  { value: 'FAILED', title: 'filters.failed' },
  { value: 'CANCELLED_BY_USER', title: 'filters.cancelled' },
  {
    value: 'REJECTED',
    title: 'filters.rejected',
    statuses: ['REJECTED_BY_PAYMENT_SYSTEM', 'REJECTED_BY_SYSTEM', 'REJECTED_BY_OPERATOR', 'REJECTED'],
  },
  { value: 'COMPLETED', title: 'filters.completed' },
];

export const withdrawalFilters = (t: (key: ParseKeys<'withdrawals'>) => string): FilterOption[] =>
  FILTERS.map(({ value, title }) => ({ value, title: t(title) }));

/** The statuses to ask for; undefined asks for all, also for those that no filter names. */
export function getFilteredStatuses(selected: readonly FilterOption[]): string[] | undefined {
  if (selected.length === 0 || selected.length === FILTERS.length) return undefined;
  return selected.flatMap(({ value }) => FILTERS.find((filter) => filter.value === value)?.statuses ?? value);
}
