/** The server's words for money transactions, from several systems that spell them differently, and what we call them. */
import type { ParseKeys } from '@/shared/i18n';

type Last<Key, Prefix extends string> = Key extends `${Prefix}.${infer Name}` ? Name : never;
export type DisplayStatus = Exclude<Last<ParseKeys<'transactions'>, 'status'>, 'delayed'>;
export type DisplayType = Last<ParseKeys<'transactions'>, 'type'> | 'betwin';

const STATUSES: Readonly<Record<DisplayStatus, readonly string[]>> = {
  approved: ['APPROVED'],
  pending: ['PENDING_APPROVAL', 'PENDING'],
  rejected: [
    'REJECTED',
    'REJECTED_BY_OPERATOR',
    'REJECTED_BY_SYSTEM',
    'REJECTED_BY_PAYMENT_SYSTEM',
    'failed',
  ],
  completed: ['ROLLBACKED', 'success', 'COMPLETED'],
  processing: [
    'pending',
    'PROCESSING',
    'SENT_TO_PAYMENT_SYSTEM',
    'AWAITING_PROCESSING',
    'PENDING_RESOLUTION',
  ],
  failed: ['error', 'FAILED', 'PROCESSING_FAILED', 'session_timeout', 'rejected_by_system'],
  cancelled: ['CANCELLED_BY_USER', 'CANCELED'],
};

const TYPES: Readonly<Record<DisplayType, readonly string[]>> = {
  deposit: ['DEPOSIT'],
  withdrawal: ['WITHDRAWAL'],
  bet: ['BET'],
  winning: ['WINNING'],
  adjustment: ['ADJUSTMENT'],
  rollback: ['ROLLBACK'],
  betwin: ['BETWIN'],
  charge: ['CHARGE'],
  promowin: ['PAYOUT', 'PROMO_WIN'],
  bonus: ['BONUS'],
  gift: ['GIFT'],
};

const byWord = <Name extends string>(words: Readonly<Record<Name, readonly string[]>>) =>
  new Map(
    (Object.entries(words) as [Name, readonly string[]][]).flatMap(([name, list]) =>
      list.map((word) => [word, name]),
    ),
  );

const STATUS_OF = byWord(STATUSES);
const TYPE_OF = byWord(TYPES);

type Word = string | null | undefined;

export const formatStatus = (status: Word): DisplayStatus => STATUS_OF.get(status ?? '') ?? 'pending';

const STATUS_OF_ANY_CASE = new Map([...STATUS_OF].map(([word, status]) => [word.toLowerCase(), status]));

/** For services that write their words in any letter case. Nothing for a word that we do not know. */
export const findStatus = (status: Word): DisplayStatus | undefined =>
  STATUS_OF_ANY_CASE.get(status?.trim().toLowerCase() ?? '');

/** A type that we do not know has moved money all the same: calling it a deposit would be a guess. */
export const formatType = (type: Word): DisplayType => TYPE_OF.get(type ?? '') ?? 'adjustment';
