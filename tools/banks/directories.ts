/**
 * Facts about the payment systems' lists of banks. The lists themselves come from the payment systems, in these
 * orders.
 */
export type Bank = { value: string; label: string };

/** A part of a list that is sorted. */
type Run = {
  entries: number;
  order: 'value' | 'label' | 'letters of the label';
  from: string;
  to?: string;
  /** Values that are not at their sorted position. */
  misplaced?: string[];
  /** How many more neighbours may be swapped. */
  tolerance?: number;
};

export type Directory = { banksOf: string; first: Bank[]; runs: Run[] };

const wallets = (opay: string): Bank[] => [
  { value: 'opay', label: opay },
  { value: 'palmpay', label: 'PALMPAY' },
];

/** By the names of the files in `src/features/payment-form/banks/data`. */
export const DIRECTORIES: Record<string, Directory> = {
  koraMixed: {
    banksOf: 'Kenya',
    first: [],
    runs: [{ entries: 44, order: 'label', from: 'abcbank', to: 'victoriabank' }],
  },
  pay54MixedNgn: {
    banksOf: 'Nigeria',
    first: wallets('OPAY'),
    runs: [
      { entries: 231, order: 'label', from: '9payment', to: 'zinternetkongapay', tolerance: 5 },
      { entries: 80, order: 'value', from: '3linecard', to: 'zikoramfb' },
    ],
  },
  koraNgMixed: {
    banksOf: 'Nigeria',
    first: wallets('Opay'),
    runs: [{ entries: 275, order: 'value', from: '9japaymfb', to: 'zinternetkongapay' }],
  },
  flexifyNgMixed: {
    banksOf: 'Nigeria',
    first: wallets('OPAY'),
    runs: [
      {
        entries: 252,
        order: 'letters of the label',
        from: 'abbeymb',
        to: 'zinternetkongapay',
        misplaced: ['9payment'],
      },
    ],
  },
  interkassaPlMixed: {
    banksOf: 'Europe',
    first: [],
    runs: [{ entries: 1802, order: 'value', from: 'aachenerbank', misplaced: ['chelseabuildingsociety'] }],
  },
  cashonrailsNgMixed: {
    banksOf: 'Nigeria',
    first: wallets('OPAY'),
    runs: [{ entries: 673, order: 'value', from: '3linecard', to: 'zikoramfb' }],
  },
  bitoloNgMixed: {
    banksOf: 'Nigeria',
    first: wallets('Opay'),
    runs: [{ entries: 266, order: 'value', from: '9payment', to: 'zinternetkongapay' }],
  },
  direpay: {
    banksOf: 'India',
    first: [],
    runs: [{ entries: 39, order: 'value', from: 'apb', to: 'yesbank' }],
  },
  smartFastPayArs: {
    banksOf: 'Argentina',
    first: [],
    runs: [{ entries: 70, order: 'value', from: 'bacs', to: 'wilobank' }],
  },
  smartFastPayCp: {
    banksOf: 'Colombia',
    first: [],
    runs: [{ entries: 78, order: 'value', from: 'alianzafiduciaria', to: 'uala' }],
  },
  vukapay: {
    banksOf: 'Nigeria',
    first: [
      { value: 'opay', label: 'Opay' },
      { value: 'opaypaycom', label: 'Opay (Paycom)' },
      { value: 'palmpay', label: 'PALMPAY' },
    ],
    runs: [{ entries: 603, order: 'value', from: '3linecard', to: 'zinternetkongapay' }],
  },
};
