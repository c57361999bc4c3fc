/**
 * Where payment forms remember what players entered: account and identity numbers among it, so the store is encrypted
 * and its key lies in the secure store. Without the key there is no memory.
 */
import { createUuid } from '@/shared/lib/uuid';
import { encryptedStorage } from '@/shared/platform/encryptedStorage';
import type { EncryptedStore } from '@/shared/platform/encryptedStorage/types';
import { errorReporting } from '@/shared/platform/errorReporting';
import { secureStore } from '@/shared/platform/secureStore';
import { storage } from '@/shared/platform/storage';

const SERVICE = 'PAYMENT_FORM_MEMORY';

let opening: Promise<EncryptedStore | undefined> | undefined;

/** Never fails; after a failure the next form tries again. */
export function openMemory(): Promise<EncryptedStore | undefined> {
  opening ??= open().catch((failure) => {
    opening = undefined;
    errorReporting.captureException(failure);
    return undefined;
  });
  return opening;
}

async function open(): Promise<EncryptedStore> {
  const entry = await secureStore.read(SERVICE);
  // A new key needs a new store: the old one can't be read with it.
  const name = entry?.username ?? `payment-form-${createUuid()}`;
  const key = entry?.password ?? createUuid().replaceAll('-', '');
  if (!entry) await secureStore.write(name, key, SERVICE);
  const store = encryptedStorage.open(name, key);
  moveOldRecords(store);
  return store;
}

/** Earlier versions kept the records of all players as plain text. */
function moveOldRecords(store: EncryptedStore): void {
  for (const key of storage.getAllKeys()) {
    const [, flow] = /^(deposit|withdrawal)(?:FieldValues$|-bankCard$|\*)/.exec(key) ?? [];
    const record = flow && storage.getString(key);
    if (!record) continue;
    // A record stays under this name until its player reads it, see `readStoredFieldValues`.
    const isTaken = store.getString(key) !== undefined;
    if (store.set(isTaken ? `${flow}*${createUuid()}` : key, record)) storage.remove(key);
  }
}
