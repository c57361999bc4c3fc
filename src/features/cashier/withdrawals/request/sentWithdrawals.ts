import { onPlayerKnown } from '@/entities/profile';
import type { fetchWithdrawals } from '@/entities/withdrawals';
import { storage } from '@/shared/platform/storage';
import { createPlayerStore, serverNow } from '@/shared/session';
import { toMinorUnits } from '../../toMinorUnits';

type Listed = Awaited<ReturnType<typeof fetchWithdrawals>>;

/** A withdrawal that the player has asked for and that the server's list does not have yet. */
export type SentWithdrawal = {
  readonly amount: number;
  /** By the server's clock; each is unique. */
  readonly sentAt: number;
  /** From the server's answer. Without it we don't know whether the request has arrived. */
  readonly id?: string;
  /** No list from before it: a withdrawal of the same amount may be an earlier one, so its amount proves nothing. */
  readonly isBlind?: boolean;
  /** The form still waits for the outcome. */
  readonly isSending?: boolean;
};

type State = {
  readonly sent: readonly SentWithdrawal[];
  /** Ids of withdrawals that belong to none of the requests without an id. */
  readonly known: readonly string[];
  /** Ids of the withdrawals that the next request can't be. Undefined while the list has not been read. */
  readonly listed?: readonly string[];
  /** How often a new or a cancelled withdrawal has changed the server's list in this run. */
  readonly changes: number;
};

/** Survives the form and the application, so that a new form knows what was asked for. */
export const useSentWithdrawals = createPlayerStore<State>(() => ({ sent: [], known: [], changes: 0 }));

const KEY = 'unsureWithdrawal';

/** After this time the server's list has every request that has arrived. */
const LISTED_WITHIN_MS = 600_000;

function hold(change: Partial<State>): void {
  useSentWithdrawals.setState(change);
  const { sent, known } = useSentWithdrawals.getState();
  const requests = sent.map(({ amount, sentAt, id = '', isBlind }) =>
    [amount, sentAt, id, ...(isBlind ? ['blind'] : [])].join(':'),
  );
  if (requests.length > 0) storage.set(KEY, [...requests, ...known].join(' '));
  else storage.remove(KEY);
}

const isRequest = (word: string) => word.includes(':');

/**
 * Restores the requests after a restart of the application. Earlier versions stored one request, by its amount alone.
 */
export function takeUpSentWithdrawals(): void {
  const [first, ...rest] = storage.getString(KEY)?.split(' ') ?? [];
  if (!first || useSentWithdrawals.getState().sent.length > 0) return;
  const sent = [first, ...rest.filter(isRequest)].flatMap((request) => {
    const [amount, sentAt, id, blind] = request.split(':');
    if (!Number(amount)) return [];
    return {
      amount: Number(amount),
      sentAt: Number(sentAt) || serverNow(),
      id: id || undefined,
      isBlind: !!blind,
    };
  });
  hold({ sent, known: rest.filter((word) => !isRequest(word)) });
}

// He may have been here before, with a request on its way.
onPlayerKnown(takeUpSentWithdrawals);

/** A new withdrawal is among the first of a list. */
const NEWEST = 10;

const idOf = ({ withdrawalId }: Listed[number]) => String(withdrawalId);

/**
 * Compares the requests with a fresh list of the server and removes those that it settles. Returns the withdrawals
 * that they have become, by the time of each request.
 */
export function receiveWithdrawals(listed: Listed): ReadonlyMap<number, Listed[number]> {
  const { sent, known, changes } = useSentWithdrawals.getState();
  const found = new Map<number, Listed[number]>();
  const taken = new Set([...known, ...sent.flatMap(({ id }) => id ?? [])]);
  for (const { sentAt, id, amount, isBlind } of sent) {
    const mayBeIt = (each: Listed[number]) =>
      !isBlind && !taken.has(idOf(each)) && toMinorUnits(each.amount ?? 0) === amount;
    const withdrawal = listed.slice(0, NEWEST).find((each) => (id ? idOf(each) === id : mayBeIt(each)));
    if (!withdrawal) continue;
    found.set(sentAt, withdrawal);
    taken.add(idOf(withdrawal));
  }
  const isOver = ({ sentAt, isSending }: SentWithdrawal) =>
    found.has(sentAt) || (!isSending && serverNow() - sentAt > LISTED_WITHIN_MS);
  if (sent.some(isOver)) {
    hold({ sent: sent.filter((each) => !isOver(each)), known: [...taken], changes: changes + found.size });
  }
  return found;
}

/** Notes what the list has before the next request. */
export const noteList = (listed: Listed): void => useSentWithdrawals.setState({ listed: listed.map(idOf) });

/** It has to be read anew before the next request. */
export const forgetList = (): void => useSentWithdrawals.setState({ listed: undefined });

export const noteCancellation = (): void =>
  useSentWithdrawals.setState(({ changes }) => ({ changes: changes + 1 }));

/** Call it before sending: the application may be closed before the answer arrives. */
export function noteRequest(amount: number): number {
  const { sent, known, listed } = useSentWithdrawals.getState();
  const sentAt = serverNow();
  hold({
    sent: [...sent, { amount, sentAt, isBlind: !listed, isSending: true }],
    known: [...new Set([...known, ...(listed ?? [])])],
  });
  forgetList();
  return sentAt;
}

export const changeRequest = (request: number, change: Pick<SentWithdrawal, 'id' | 'isSending'>): void =>
  hold({
    sent: useSentWithdrawals
      .getState()
      .sent.map((each) => (each.sentAt === request ? { ...each, ...change } : each)),
  });

export const forgetRequest = (request: number): void =>
  hold({ sent: useSentWithdrawals.getState().sent.filter(({ sentAt }) => sentAt !== request) });
