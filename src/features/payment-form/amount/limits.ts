import { t } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import type { PaymentMethod } from '../paymentMethod';

/** As a payment method has them: null or 0 for a limit that it lacks. */
export type MethodLimits = Partial<Pick<PaymentMethod, 'minLimit' | 'maxLimit'>>;

/** Limits in whole units, as amounts are: the least and the greatest amount that the method takes. */
export const readLimits = ({ minLimit, maxLimit }: MethodLimits) => ({
  min: minLimit ? Math.ceil(minLimit) : undefined,
  max: maxLimit ? Math.floor(maxLimit) : undefined,
});

export const formatWhole = (amount: number, currency: string): string =>
  formatMoney(amount, currency, { fractionDigits: 0 });

/** "₹ 500 - ₹ 50,000"; a single limit says which one it is, and without limits there is nothing to say. */
export function formatLimits(limits: MethodLimits, currency: string): string {
  const { min, max } = readLimits(limits);
  if (min !== undefined && max !== undefined)
    return `${formatWhole(min, currency)} - ${formatWhole(max, currency)}`;
  if (min !== undefined) return `${t('depositScreen:limitMin')} ${formatWhole(min, currency)}`;
  return max === undefined ? '' : `${t('depositScreen:limitMax')} ${formatWhole(max, currency)}`;
}
