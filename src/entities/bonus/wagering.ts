import { formatMoney } from '@/shared/lib/money';

/** How much of what has to be played is done, in whole percent; both amounts in the same unit. */
export const computeWagerPercentage = (wagered: number, required: number): number =>
  // In this order: 29 / 100 * 100 is less than 29.
  required > 0 ? Math.floor((wagered * 100) / required) : 0;

/** Moves the decimal point as on paper: 19.99 * 100 is less than 1999. */
const toMinorUnits = (amount: number): number => Number(`${amount}e2`);

/** An amount cut to whole cents: a player is never promised more than he has. */
export const formatWagerAmount = (amount: number, isMinorUnits = false, currency?: string): string =>
  formatMoney(Math.floor(isMinorUnits ? amount : toMinorUnits(amount)) / 100, currency);
