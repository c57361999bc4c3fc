import type { BankOption } from '@/entities/payment-methods';

type Directory = readonly BankOption[];

/**
 * The banks of each payment system that asks for one, in the order in which they are offered. The lists are long:
 * the `require` stands inside the function, so that a list is evaluated when a form first needs it.
 */
const DIRECTORIES: ReadonlyMap<string, () => Directory> = new Map([
  ['kora mixed', () => require('./data/koraMixed.json')],
  ['54pay mixedngn', () => require('./data/pay54MixedNgn.json')],
  ['kora ngmixed', () => require('./data/koraNgMixed.json')],
  ['flexify ngmixed', () => require('./data/flexifyNgMixed.json')],
  ['interkassa plmixed', () => require('./data/interkassaPlMixed.json')],
  ['cashonrails ngmixed', () => require('./data/cashonrailsNgMixed.json')],
  ['bitolo ngmixed', () => require('./data/bitoloNgMixed.json')],
  ['direpay', () => require('./data/direpay.json')],
  ['direpayqr', () => require('./data/direpay.json')],
  ['smartfastpayarsmix', () => require('./data/smartFastPayArs.json')],
  ['smartfastpaycpmix', () => require('./data/smartFastPayCp.json')],
  ['vukapay', () => require('./data/vukapay.json')],
]);

const NONE: Directory = [];

/** The banks that a payment system knows; empty for one without a list. */
export const getBankOptions = (paymentSystem: string | null | undefined): Directory =>
  DIRECTORIES.get(paymentSystem?.toLowerCase() ?? '')?.() ?? NONE;
