/**
 * The values of a payment form, computed from everything that is known whenever some of it changes: what the player
 * entered, else what he submitted last, else his profile. So late data never overwrites what he typed, and a choice
 * that is no longer in its list becomes empty instead of being sent unseen.
 */
import {
  type BankOption,
  findBankAccountById,
  formatSerbianAccountNumberForDisplay,
  resolveBankAccountDefault,
  resolveBankCardDefault,
} from '@/entities/payment-methods';
import { COUNTRY_DATA } from '@/shared/lib/countries';
import { lookUp } from '@/shared/lib/lookUp';
import { ACCOUNT_TYPE_OPTION_VALUES } from '../fields/accountNumbers';
import { getFieldFormatter } from '../fields/fieldConfig';
import { getDocumentConfig, getDocumentTypes } from '../fields/identityDocuments';
import { getStateOptions } from '../fields/states';
import { type StoredRecord, storageNameOf, valueKeysOf } from '../memory/fieldValues';
import { type FormProfile, getProfileFallback } from '../memory/profileFallback';
import { toWholeUnits } from './paymentConfig';

export type PaymentFormValues = Record<string, string>;

export type FormSources = {
  readonly methodName: string;
  readonly fields: readonly string[];
  readonly profile: FormProfile | undefined;
  /** Fields that always have the profile's value: hidden ones, and a deposit's phone. */
  readonly profileFields: readonly string[];
  readonly bankOptions: readonly BankOption[];
  readonly cards: Parameters<typeof resolveBankCardDefault>[1];
  readonly verifiedAccountNumber: string;
  readonly bankAccounts: Parameters<typeof resolveBankAccountDefault>[0];
  /** Just added: it stays selected, even while the list lacks it. */
  readonly createdBankAccountId: string | undefined;
  readonly defaultAmount: string;
  /** The market's, whose states and documents the form offers. */
  readonly countryCode: string | undefined;
};

export type Remembered = { readonly record: StoredRecord; readonly bankCard?: string };

/** These belong to an account at one method and stay with it; all others are kept when the method changes. */
const OF_ONE_METHOD = new Set(['bank', 'bankCard', 'accountNumber', 'ifscCode', 'cryptoWalletAddress']);

/** What the player has entered, also fields that he has cleared. */
export class EnteredValues {
  private readonly values = new Map<string, string>();

  private idOf(key: string, methodName: string): string {
    return OF_ONE_METHOD.has(key) ? `${key} ${methodName}` : key;
  }

  get(key: string, methodName: string): string | undefined {
    return this.values.get(this.idOf(key, methodName));
  }

  set(key: string, methodName: string, value: string): void {
    this.values.set(this.idOf(key, methodName), value);
  }

  clear(): void {
    this.values.clear();
  }
}

export function getFormValues(
  sources: FormSources,
  entered: EnteredValues,
  { record, bankCard }: Remembered,
): PaymentFormValues {
  const { fields, methodName, profile, countryCode } = sources;
  const fallback: Readonly<Record<string, string | undefined>> = profile ? getProfileFallback(profile) : {};

  const remembered = (key: string): string | undefined => {
    if (key === 'amount') return toWholeUnits(record.amount) || toWholeUnits(sources.defaultAmount);
    const isForeign =
      (key === 'cryptoWalletAddress' && record.cryptoWalletMethod !== methodName) ||
      (key === 'docId' && record.docType !== textOf('docType')) ||
      (key === 'accountNumber' &&
        (record.accountNumberBank ?? record.bankName ?? '') !==
          (fields.includes('bank') ? textOf('bank') : ''));
    return isForeign ? undefined : lookUp(record, storageNameOf(key));
  };

  const layOut = (key: string, text: string): string => {
    const formatter =
      key === 'docId' ? getDocumentConfig(textOf('docType'))?.formatter : getFieldFormatter(key);
    return formatter?.(text) ?? text;
  };

  const isOffered = (key: string, value: string): boolean => {
    if (key === 'bank') return sources.bankOptions.some((bank) => bank.value === value);
    if (key === 'country') return COUNTRY_DATA.some(({ code }) => code === value);
    if (key === 'accountType') return ACCOUNT_TYPE_OPTION_VALUES.some((type) => type === value);
    if (key === 'docType') return getDocumentTypes(countryCode).some((type) => type === value);
    const states = key === 'state' ? getStateOptions(countryCode) : [];
    return states.length === 0 || states.some((state) => state.value === value);
  };

  const textOf = (key: string): string => {
    if (sources.profileFields.includes(key)) return lookUp(fallback, key) ?? '';
    if (key === 'verifiedAccountNumber') {
      return formatSerbianAccountNumberForDisplay(sources.verifiedAccountNumber);
    }
    const own = entered.get(key, methodName);
    if (key === 'bankCard') return resolveBankCardDefault(own ?? bankCard, sources.cards);
    if (key === 'bankAccount') {
      const isChosen = own === sources.createdBankAccountId || findBankAccountById(sources.bankAccounts, own);
      return own && isChosen ? own : resolveBankAccountDefault(sources.bankAccounts, record.bankAccount);
    }
    // Its field shows only below a document.
    if (key === 'docId' && !textOf('docType')) return '';
    const value = own ?? layOut(key, remembered(key) || lookUp(fallback, key) || '');
    return isOffered(key, value) ? value : '';
  };

  return Object.fromEntries(fields.flatMap(valueKeysOf).map((key) => [key, textOf(key)]));
}
