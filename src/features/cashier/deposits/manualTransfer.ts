import { storage } from '@/shared/platform/storage';

const KEY = 'manualTransfer';
const LIFETIME_MS = 3_600_000;

type Transfer = { readonly methodId: string; readonly amount: string };

/**
 * The transfer whose bank details the player has seen. He makes it in his bank's application, and phones close ours
 * meanwhile: back here he goes on where he was, instead of finding a form that asks him to pay.
 */
export const keepTransfer = ({ methodId, amount }: Transfer): void =>
  void storage.set(KEY, [Date.now(), amount, methodId].join(' '));

export const forgetTransfer = (): void => storage.remove(KEY);

export function readTransfer(): Transfer | undefined {
  const [since, amount, ...method] = storage.getString(KEY)?.split(' ') ?? [];
  const isFresh = Date.now() - Number(since) < LIFETIME_MS;
  return isFresh && amount ? { amount, methodId: method.join(' ') } : undefined;
}
