/** What a player submitted last in each flow, one record for the flow, so that his next form starts filled in. */
import type { EncryptedStore } from '@/shared/platform/encryptedStorage/types';
import { type FormProfile, getProfileFallback } from './profileFallback';

export type PaymentFlow = 'deposit' | 'withdrawal';

export type StoredRecord = Readonly<Record<string, string | undefined>>;

/** The fields that are remembered, by the names of their values in the form. */
const REMEMBERED = new Set([
  'firstName',
  'lastName',
  'email',
  'phone',
  'dateOfBirth',
  'iban',
  'holderName',
  'accountNumber',
  'ifscCode',
  'upiId',
  'bank',
  'country',
  'state',
  'city',
  'street',
  'postcode',
  'amount',
  'cbuCvu',
  'cvu',
  'accountType',
  'bankCard',
  'bankAccount',
  'cryptoWalletAddress',
  'docType',
  'docId',
]);

/** Records keep the bank under the name that the server has for it. */
export const storageNameOf = (key: string): string => (key === 'bank' ? 'bankName' : key);

/** The values of a form that a field name stands for. */
export const valueKeysOf = (name: string): readonly string[] =>
  name === 'playerIdentity' ? ['docType', 'docId'] : [name];

const recordKeyOf = (flow: PaymentFlow): string => `${flow}FieldValues`;
const cardKeyOf = (flow: PaymentFlow): string => `${flow}-bankCard`;

/** The stored values when they belong to this player, else nothing. */
function readRecord(store: EncryptedStore, key: string, playerId: string): StoredRecord | undefined {
  try {
    const record: unknown = JSON.parse(store.getString(key) ?? '');
    if (typeof record !== 'object' || record === null) return undefined;
    const texts = Object.entries(record).filter(([, value]) => typeof value === 'string');
    return 'profileId' in record && String(record.profileId) === playerId
      ? Object.fromEntries(texts)
      : undefined;
  } catch {
    return undefined;
  }
}

/** Adds the records of earlier versions, once. Those of other players are left for them. */
function mergeOldRecords(store: EncryptedStore, flow: PaymentFlow, playerId: string): void {
  const old = store
    .getAllKeys()
    .filter((key) => key.startsWith(`${flow}*`))
    .flatMap((key) => {
      const record = readRecord(store, key, playerId);
      return record ? [{ key, record }] : [];
    });
  if (old.length === 0) return;
  const records = [readRecord(store, recordKeyOf(flow), playerId), ...old.map(({ record }) => record)];
  const merged = JSON.stringify(Object.assign({}, ...records, { profileId: playerId }));
  if (store.set(recordKeyOf(flow), merged)) for (const { key } of old) store.remove(key);
}

export function readStoredFieldValues(
  store: EncryptedStore,
  flow: PaymentFlow,
  playerId: string,
): StoredRecord {
  mergeOldRecords(store, flow, playerId);
  return readRecord(store, recordKeyOf(flow), playerId) ?? {};
}

export const readLastBankCard = (
  store: EncryptedStore,
  flow: PaymentFlow,
  playerId: string,
): string | undefined => readRecord(store, cardKeyOf(flow), playerId)?.bankCard;

export type Submission = {
  readonly flow: PaymentFlow;
  readonly profile: FormProfile;
  /** The method's name and the fields that it asks for: other values of the form are not the player's answers to it. */
  readonly methodName: string;
  readonly fields: readonly string[];
  readonly values: Readonly<Record<string, string | undefined>>;
};

/** Remembers what was submitted. An empty field leaves the value of an earlier submission in place. */
export function savePaymentFormData(store: EncryptedStore, submission: Submission): void {
  const { flow, profile, methodName, fields, values } = submission;
  const profileId = String(profile.id);
  const record: Record<string, string | undefined> = {
    ...readStoredFieldValues(store, flow, profileId),
    profileId,
  };
  const fallback: Readonly<Record<string, string | undefined>> = getProfileFallback(profile);

  for (const key of fields.flatMap(valueKeysOf)) {
    const value = values[key];
    if (!REMEMBERED.has(key) || !value?.trim()) continue;
    // Values that equal the profile's are not stored, so that forms follow changes of the profile.
    record[storageNameOf(key)] =
      value === fallback[key] ? undefined : key === 'iban' ? value.replace(/\s/g, '') : value;
    // An account number is only offered again for its bank, and a wallet only for its currency.
    if (key === 'accountNumber') record.accountNumberBank = (fields.includes('bank') && values.bank) || '';
    if (key === 'cryptoWalletAddress') record.cryptoWalletMethod = methodName;
  }

  store.set(recordKeyOf(flow), JSON.stringify(record));
  if (fields.includes('bankCard') && values.bankCard) {
    store.set(cardKeyOf(flow), JSON.stringify({ profileId, bankCard: values.bankCard }));
  }
}

/** Keeps what has been entered so far, but not the bank account: that stays the one of the last submission. */
export const savePaymentFormDraftData = (store: EncryptedStore, draft: Submission): void =>
  savePaymentFormData(store, { ...draft, fields: draft.fields.filter((name) => name !== 'bankAccount') });
