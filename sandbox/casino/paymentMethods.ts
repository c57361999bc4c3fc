import type { CountryCode } from '../markets';

export type PaymentKind = 'instant' | 'card' | 'bank' | 'mobile' | 'crypto' | 'byHand';

export type MethodRules = {
  kind: PaymentKind;
  /** The second half of the method's name. For some systems the client has a list of banks. */
  system: string;
  /** What the form asks for beside the amount. */
  fields: string[];
  /** Limits in the sandbox's own units. */
  limits?: [number, number];
  /**
   * Where a deposit is paid; by default on a web page. `phone`: the player is asked on his phone, without any page.
   */
  paidIn?: 'phone' | 'dialler' | 'wallet';
};

const crypto: MethodRules = {
  kind: 'crypto',
  system: 'coinlane',
  fields: [],
  limits: [20, 20_000],
  paidIn: 'wallet',
};
const cryptoOut: MethodRules = { ...crypto, fields: ['cryptoWalletAddress'] };
const card: MethodRules = { kind: 'card', system: 'cardlane', fields: ['bankCard'] };
const names = ['firstName', 'lastName'];

export const PAYMENT_METHODS: Record<CountryCode, { deposit: MethodRules[]; withdrawal: MethodRules[] }> = {
  IN: {
    deposit: [
      { kind: 'instant', system: 'swiftlane', fields: [], limits: [3, 1000] },
      { kind: 'bank', system: 'direpay', fields: ['bank', ...names, 'phone'] },
      { kind: 'byHand', system: 'direpay', fields: [] },
      card,
      crypto,
    ],
    withdrawal: [
      { kind: 'bank', system: 'direpay', fields: ['bankAccount'] },
      { kind: 'instant', system: 'swiftlane', fields: ['upiId'] },
      { kind: 'bank', system: 'swiftlane', fields: ['accountNumber', 'ifscCode', 'holderName'] },
      cryptoOut,
    ],
  },
  KE: {
    deposit: [
      { kind: 'mobile', system: 'swiftlane', fields: ['phone'], limits: [1, 1500], paidIn: 'phone' },
      { kind: 'bank', system: 'kora mixed', fields: ['bank', 'email'] },
      crypto,
    ],
    withdrawal: [
      { kind: 'mobile', system: 'swiftlane', fields: ['phone'] },
      { kind: 'bank', system: 'kora mixed', fields: ['bank', 'accountNumber'] },
    ],
  },
  NG: {
    deposit: [
      { kind: 'bank', system: 'vukapay', fields: [...names, 'email'] },
      { kind: 'mobile', system: 'swiftlane', fields: ['phone', 'mobileOperator'], paidIn: 'dialler' },
      card,
    ],
    withdrawal: [
      { kind: 'bank', system: 'vukapay', fields: ['bank', 'accountNumber', 'holderName', 'playerIdentity'] },
    ],
  },
  AU: {
    deposit: [
      {
        kind: 'card',
        system: 'cardlane',
        fields: [...names, 'dateOfBirth', 'street', 'city', 'state', 'postcode'],
      },
      { kind: 'instant', system: 'swiftlane', fields: names },
      crypto,
    ],
    withdrawal: [{ kind: 'bank', system: 'swiftlane', fields: [...names, 'accountNumber'] }, cryptoOut],
  },
  PL: {
    deposit: [
      { kind: 'instant', system: 'interkassa plmixed', fields: ['bank', 'email'] },
      // Cards ask for the address that their bank knows.
      { ...card, fields: ['bankCard', ...names, 'country', 'city', 'street', 'postcode'] },
      crypto,
    ],
    withdrawal: [{ kind: 'bank', system: 'swiftlane', fields: ['iban', 'holderName'] }, cryptoOut],
  },
  AR: {
    deposit: [
      { kind: 'bank', system: 'smartfastpayarsmix', fields: ['bank', ...names, 'playerIdentity'] },
      { kind: 'instant', system: 'swiftlane', fields: ['email'] },
      card,
    ],
    withdrawal: [
      { kind: 'bank', system: 'smartfastpayarsmix', fields: ['cbuCvu', 'playerIdentity', ...names] },
      { kind: 'instant', system: 'swiftlane', fields: ['cvu', 'holderName'] },
    ],
  },
  CO: {
    deposit: [
      { kind: 'bank', system: 'smartfastpaycpmix', fields: ['bank', 'playerIdentity', 'phone'] },
      { kind: 'mobile', system: 'swiftlane', fields: ['phone'], paidIn: 'phone' },
      card,
    ],
    withdrawal: [
      {
        kind: 'bank',
        system: 'smartfastpaycpmix',
        fields: ['bank', 'accountType', 'accountNumber', 'playerIdentity'],
      },
    ],
  },
  RS: {
    deposit: [
      { kind: 'card', system: 'cardlane', fields: ['bankCard'] },
      {
        kind: 'instant',
        system: 'swiftlane',
        fields: [...names, 'dateOfBirth', 'city', 'street', 'postcode'],
      },
    ],
    withdrawal: [
      { kind: 'bank', system: 'swiftlane', fields: ['verifiedAccountNumber'] },
      { kind: 'card', system: 'zintaro', fields: ['bankCard'] },
    ],
  },
};
