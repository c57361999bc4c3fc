import { valueKeysOf } from './memory/fieldValues';

/** Players meet the fields in this order, whatever the order in which the casino names them. */
const ORDER: readonly string[] = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'country',
  'state',
  'city',
  'street',
  'postcode',
  'playerIdentity',
  'upiId',
  'bank',
  'bankCard',
  'bankAccount',
  'accountType',
  'accountNumber',
  'ifscCode',
  'iban',
  'verifiedAccountNumber',
  'cbuCvu',
  'cvu',
  'cryptoWalletAddress',
  'holderName',
  'mobileOperator',
  'phone',
  'email',
  'amount',
];

/** A name that the application does not know yet comes last. */
const place = (name: string): number => (ORDER.includes(name) ? ORDER.indexOf(name) : ORDER.length);

export const sortPaymentMethodsFields = (names: readonly string[]): string[] =>
  [...names].sort((one, other) => place(one) - place(other));

/** The form's values from top to bottom: the card and the amount stand above the other fields. */
export const drawnKeysOf = (names: readonly string[]): string[] => [
  ...['bankCard', 'amount'],
  ...sortPaymentMethodsFields(names).flatMap(valueKeysOf),
];
