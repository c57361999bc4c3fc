import type { PaymentMethod } from '@/features/payment-form';

/** For methods that name no maximum. */
const DEFAULT_MAXIMUM = 800_000;
/** The largest amount whose minor units fit into the server's 32 bits. */
const GREATEST_AMOUNT = Math.floor((2 ** 31 - 1) / 100);

/** The limits within which a payment can be sent. */
export const getMethodLimits = ({ minLimit, maxLimit }: Pick<PaymentMethod, 'minLimit' | 'maxLimit'>) => ({
  minLimit,
  maxLimit: Math.min(maxLimit || DEFAULT_MAXIMUM, GREATEST_AMOUNT),
});
