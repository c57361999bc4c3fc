import { formatMoneyShort } from '@/shared/lib/money';

const NOT_KNOWN = '–';

export const formatWinnerAmount = (amount: number | null | undefined, currency: string): string =>
  amount == null ? NOT_KNOWN : formatMoneyShort(amount, currency, { fractionDigits: 0 });

export const formatCoefficient = (coefficient: number | null | undefined): string =>
  coefficient == null ? NOT_KNOWN : `x${coefficient.toFixed(2)}`;

type Win = { id?: string | null; slug?: string | null; time?: string | null };

/** One game can be won twice at the same moment. */
export const getWinKey = ({ id, slug, time }: Win, index: number): string =>
  [id ?? slug, time, index].join('_');
