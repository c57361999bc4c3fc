import { PAYMENT_FIELD_NAMES } from './fields';
import { valueKeysOf } from './memory/fieldValues';

/** Unknown names come last. */
const place = (name: string): number => {
  const index = (PAYMENT_FIELD_NAMES as readonly string[]).indexOf(name);
  return index < 0 ? PAYMENT_FIELD_NAMES.length : index;
};

export const sortPaymentMethodsFields = (names: readonly string[]): string[] =>
  [...names].sort((one, other) => place(one) - place(other));

/** The form's values from top to bottom: the card and the amount come before the other fields. */
export const drawnKeysOf = (names: readonly string[]): string[] => [
  ...['bankCard', 'amount'],
  ...sortPaymentMethodsFields(names).flatMap(valueKeysOf),
];
