import { type Account, isBankCardNewCardValue } from '@/entities/payment-methods';
import { formatPhoneForApi } from '@/shared/lib/contact';
import { lookUp } from '@/shared/lib/lookUp';
import { cleanFieldValue } from '../fields/cleanFieldValue';
import type { PaymentFlow } from '../memory/fieldValues';

/** The server's names, where they differ from those of the fields. */
const ACCOUNT_NAMES: Readonly<Record<string, string | undefined>> = {
  bank: 'bankName',
  accountType: 'bankAccountType',
  verifiedAccountNumber: 'accountNumber',
  ifscCode: 'ifsc',
};

/** Fields that are left out when they are empty; the others are sent empty. */
const LEFT_OUT_WHEN_EMPTY = new Set([
  'bank',
  'bankCard',
  'cbuCvu',
  'cvu',
  'accountType',
  'iban',
  'verifiedAccountNumber',
  'cryptoWalletAddress',
]);

type BankAccount = {
  readonly accountNumber?: string | null;
  readonly ifsc?: string | null;
  readonly holderName?: string | null;
};

type Options = {
  /** The player's bank account that the field "bankAccount" names. */
  readonly selectedBankAccount?: BankAccount | null;
};

/**
 * The account for the payment: the values of the method's fields, as their rules have cleaned them. Where several
 * fields fill one entry, the last in the server's order wins. The amount is sent beside the account.
 */
export function mapFormToAccount(
  flow: PaymentFlow,
  fields: readonly string[],
  values: Readonly<Record<string, string | undefined>>,
  { selectedBankAccount }: Options = {},
): Account {
  const account: Account = {};
  for (const name of fields) {
    const value = values[name] === undefined ? undefined : cleanFieldValue(name, values[name]);
    if (name === 'phone') {
      account[flow === 'deposit' ? 'phone' : 'phoneNumber'] = formatPhoneForApi(value);
    } else if (name === 'playerIdentity') {
      if (!values.docType) continue;
      account.docType = values.docType;
      account.docId = cleanFieldValue('docId', values.docId ?? '');
    } else if (name === 'bankAccount') {
      const { accountNumber, ifsc, holderName } = selectedBankAccount ?? {};
      if (accountNumber) account.accountNumber = accountNumber;
      if (ifsc) account.ifsc = ifsc;
      if (holderName) account.holderName = holderName;
    } else if (name !== 'amount' && value !== undefined) {
      const isLeftOut = LEFT_OUT_WHEN_EMPTY.has(name) && (!value || isBankCardNewCardValue(value));
      if (!isLeftOut) account[lookUp(ACCOUNT_NAMES, name) ?? name] = value;
    }
  }
  return account;
}
