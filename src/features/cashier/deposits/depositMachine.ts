/**
 * The money that a player pays in, as one pure function: state and event in, state and effects out. `useDeposits`
 * carries out the effects, `depositViews` reads what the screens show, `storedDeposits` what the device keeps.
 * How a deposit has ended is the server's word; what a page or a link says counts only for a deposit without an id.
 */
import type { VariablesOf } from '@/shared/api/federated';
import type { CreateDepositAsyncDocument } from '../api/deposits.federated';
import { readTransactionStatus, type TransactionState } from './transactionStatus';
import { stepTransfer, type Transfer, type TransferEffect, type TransferEvent } from './transferMachine';

/** Where the player is with his deposit. */
type Place =
  /** He has pressed, and the server has not answered. */
  | 'sending'
  /** The server looks for the address of his payment page. */
  | 'waiting'
  /** No address has come in time: he has his form back. */
  | 'missing'
  | 'page'
  /** Back from the page, with his form in front of him. */
  | 'back'
  /** He pays on his phone or in another application, and the button says what to do there. */
  | 'guided'
  /** He has paid or may have, and only waits for the outcome. */
  | 'elsewhere';

export type Deposit = {
  /** Ours, from the press on. The server's id comes later, or never when its answer got lost. */
  readonly key: string;
  readonly id?: string;
  readonly since: number;
  /** Whether it is paid on a page of the provider, or on the player's phone. */
  readonly way: 'page' | 'phone';
  readonly place: Place;
  /** The server's last status. */
  readonly word?: TransactionState;
  /** What the payment page or a link claims. */
  readonly claim?: Claim;
  /** The server has been asked since it was created or since the claim, whether it has answered or not. */
  readonly isAsked: boolean;
  /** Of the payment page. Cleared when the form no longer matches it. */
  readonly url?: string;
  /** The player has seen how it ended. */
  readonly isTold: boolean;
  /** The deposit that was present before this one, and is again when the server refuses this one. */
  readonly earlier?: string;
};

export type Claim = 'success' | 'failure';

export type DepositState = {
  /** Deposits of an earlier run have been restored, so the deposit's screens may render. */
  readonly isOpen: boolean;
  readonly deposits: readonly Deposit[];
  /** The key of the present deposit. All others are only polled. */
  readonly inHand?: string;
  /** Why the last press has made no deposit. */
  readonly refusal?: unknown;
  readonly transfer?: Transfer;
};

export type DepositInput = VariablesOf<typeof CreateDepositAsyncDocument>['input'];

/** `at`: now, in milliseconds since the epoch. */
export type DepositEvent =
  /**
   * The application has started, or the deposit's screens open; `kept` is what an earlier run has stored on the
   * device.
   */
  | { type: 'started' | 'opened'; kept: DepositState; at: number }
  | { type: 'closed' }
  | { type: 'pressed'; key: string; way: Deposit['way']; input: DepositInput; at: number }
  | { type: 'accepted'; key: string; id: string | undefined }
  | { type: 'refused'; key: string; failure: unknown }
  | { type: 'lost'; key: string }
  | { type: 'answered'; key: string; status?: string | null; redirectUrl?: string | null }
  | { type: 'silent'; key: string }
  | { type: 'timeUp'; key: string }
  | { type: 'pageOpened' | 'pageLeft'; key: string }
  /** Another application is asked to open the payment's address. */
  | { type: 'ledOutside'; key: string }
  | { type: 'claimed'; key: string | undefined; claim: Claim }
  | { type: 'outcomeShown'; key: string }
  /** The player starts another deposit; this one is still polled. */
  | { type: 'anotherWanted'; key: string }
  /** The form has changed since the payment page was made for it. */
  | { type: 'formChanged' }
  /** The player has left the form, or wants something else than what was refused. */
  | { type: 'refusalRead' }
  | TransferEvent;

export type DepositEffect =
  | { type: 'create'; key: string; input: DepositInput }
  | { type: 'ask'; key: string }
  /** The player's money has changed, or may have. */
  | { type: 'refreshPlayer'; hasPaid: boolean }
  | TransferEffect;

type Step = [DepositState, DepositEffect[]];

/** The player has not been told yet how to pay. */
const NOT_PAYABLE: readonly Place[] = ['sending', 'waiting', 'missing'];

const MINUTE_MS = 60_000;
const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

export const noDeposits: DepositState = { isOpen: false, deposits: [] };

export function stepDeposit(state: DepositState, event: DepositEvent): Step {
  switch (event.type) {
    case 'started':
    case 'opened': {
      const known = state.deposits.length > 0 || state.transfer ? state : event.kept;
      const isOpen = state.isOpen || event.type === 'opened';
      return [{ ...forgetOld(known, event.at), isOpen }, []];
    }

    case 'closed': {
      const { transfer } = state;
      const isOver = transfer?.place === 'asking' || transfer?.place === 'arrived';
      return [{ ...state, isOpen: false, transfer: isOver ? undefined : transfer }, []];
    }

    case 'pressed':
      return press(state, event);

    case 'accepted': {
      const { key, id } = event;
      return [
        change(state, key, ({ place, way }) => ({
          id,
          place: place === 'sending' ? placeOf(way, id) : place,
        })),
        [],
      ];
    }

    case 'refused': {
      const present = getInHand(state);
      if (present?.key !== event.key) return [state, []];
      return [{ ...state, inHand: present.earlier, refusal: event.failure }, []];
    }

    case 'lost':
    case 'timeUp':
      return [change(state, event.key, giveUpWaiting), []];

    case 'answered':
      return hear(state, event);

    case 'silent':
      return [change(state, event.key, ({ isAsked }) => !isAsked && { isAsked: true }), []];

    case 'pageOpened':
      return [
        change(
          state,
          event.key,
          ({ place }) => (place === 'waiting' || place === 'back') && { place: 'page', claim: undefined },
        ),
        [],
      ];

    case 'pageLeft':
      return [change(state, event.key, ({ place }) => place === 'page' && { place: 'back' }), []];

    case 'ledOutside':
      return [change(state, event.key, ({ place }) => place === 'waiting' && { place: 'guided' }), []];

    case 'claimed':
      return claim(state, event);

    case 'outcomeShown':
      return [change(state, event.key, ({ isTold }) => !isTold && { isTold: true }), []];

    case 'anotherWanted':
      return [state.inHand === event.key ? putDown(state) : state, []];

    case 'formChanged':
      return [
        change(state, state.inHand, ({ place, url }) => place === 'back' && !!url && { url: undefined }),
        [],
      ];

    case 'refusalRead': {
      const { refusal, transfer } = state;
      if (!refusal && !transfer?.refusal) return [state, []];
      return [
        { ...state, refusal: undefined, transfer: transfer && { ...transfer, refusal: undefined } },
        [],
      ];
    }

    default:
      return moveTransfer(state, event);
  }
}

export const getInHand = ({ deposits, inHand }: DepositState): Deposit | undefined =>
  deposits.find(({ key }) => key === inHand);

/** The server has said how it ended, which is final. */
export const isSettled = ({ word }: Deposit): boolean => word === 'success' || word === 'failure';

/**
 * Whether a press makes a deposit: not while another one is being created or paid, or has an outcome that the player
 * has not seen.
 */
export function canPress(state: DepositState): boolean {
  const deposit = getInHand(state);
  if (!deposit || deposit.isTold) return true;
  return (deposit.place === 'missing' || deposit.place === 'back') && !isSettled(deposit);
}

function change(
  state: DepositState,
  key: string | undefined,
  part: (deposit: Deposit) => Partial<Deposit> | false,
): DepositState {
  const before = state.deposits.find((deposit) => deposit.key === key);
  const changes = before && part(before);
  if (!changes) return state;
  const after = { ...before, ...changes };
  return { ...state, deposits: state.deposits.map((deposit) => (deposit === before ? after : deposit)) };
}

/** Puts the present deposit aside. Its outcome will stand in the transaction history. */
const putDown = (state: DepositState): DepositState => ({
  ...change(state, state.inHand, (deposit) => isSettled(deposit) && { isTold: true }),
  inHand: undefined,
});

function press(state: DepositState, event: DepositEvent & { type: 'pressed' }): Step {
  if (!canPress(state)) return [state, []];
  const { key, way, input, at } = event;
  const deposit: Deposit = {
    key,
    way,
    since: at,
    place: 'sending',
    isAsked: false,
    isTold: false,
    earlier: state.inHand,
  };
  return [
    { ...state, deposits: [...state.deposits, deposit], inHand: key, refusal: undefined },
    [{ type: 'create', key, input }],
  ];
}

/** Without an id the server can't be asked for a page's address. */
const placeOf = (way: Deposit['way'], id: string | undefined): Place => {
  if (way === 'phone') return 'guided';
  return id ? 'waiting' : 'missing';
};

/** A player who may be paying on his phone must not get a form that asks him to pay. */
function giveUpWaiting({ place, way, url }: Deposit): Partial<Deposit> | false {
  if (place === 'guided' || (place === 'sending' && way === 'phone')) return { place: 'elsewhere' };
  return (place === 'sending' || (place === 'waiting' && !url)) && { place: 'missing' };
}

function hear(state: DepositState, { key, status, redirectUrl }: DepositEvent & { type: 'answered' }): Step {
  const deposit = state.deposits.find((one) => one.key === key);
  if (!deposit || deposit.isTold || isSettled(deposit)) return [state, []];
  const isInHand = key === state.inHand;
  // An address means that the payment is still open, whatever the status says.
  const url = isInHand && deposit.place === 'waiting' && (redirectUrl || deposit.url);
  if (url) return [url === deposit.url ? state : change(state, key, () => ({ url, isAsked: true })), []];

  const word = readTransactionStatus(status);
  if (word === deposit.word && deposit.isAsked) return [state, []];
  if (word !== 'success' && word !== 'failure')
    return [change(state, key, () => ({ word, isAsked: true })), []];
  const place = deposit.place === 'waiting' ? 'missing' : deposit.place;
  // An earlier deposit stands in the transaction history, and its money in the header.
  return [
    change(state, key, () => ({ word, place, isTold: !isInHand, isAsked: true, url: undefined })),
    [{ type: 'refreshPlayer', hasPaid: word === 'success' }],
  ];
}

/** A page or link says how it ended: the player is back from paying, and the server is asked. */
function claim(state: DepositState, { key, claim }: DepositEvent & { type: 'claimed' }): Step {
  const deposit = state.deposits.find((one) => one.key === key);
  const refresh: DepositEffect = { type: 'refreshPlayer', hasPaid: claim === 'success' };
  // A link can speak of a deposit that was made elsewhere.
  if (!deposit || NOT_PAYABLE.includes(deposit.place)) return [state, [refresh]];
  if (isSettled(deposit) || deposit.isTold) return [state, []];
  return [
    change(state, key, () => ({ place: 'elsewhere', claim, isAsked: false })),
    [refresh, { type: 'ask', key: deposit.key }],
  ];
}

function moveTransfer(state: DepositState, event: TransferEvent): Step {
  const [moved, effects] = stepTransfer(state.transfer, event);
  // `arrived` only waits for the form to close, which it has.
  const transfer = moved?.place === 'arrived' && !state.isOpen ? undefined : moved;
  if (transfer === state.transfer) return [state, effects];
  const isBegun = event.type === 'transferAllowed';
  return [{ ...(isBegun ? putDown(state) : state), transfer }, effects];
}

/**
 * How long a deposit stays the present one. One that may be paid, or has an outcome to show, waits a day for the
 * player; then it stands in the transaction history. A payment page that was not there when he left does not open when
 * he comes back for another deposit.
 */
function getPatience(deposit: Deposit): number {
  const { place, way, isTold } = deposit;
  const isAwaited = isSettled(deposit) || place === 'guided' || place === 'elsewhere' || way === 'phone';
  if (isAwaited && !isTold) return DAY_MS;
  // The request chain waits two minutes for the answer to a new deposit.
  if (place === 'sending') return 2 * MINUTE_MS;
  return place === 'waiting' ? MINUTE_MS : HOUR_MS;
}

/** A transfer whose reference may have arrived must not be made again. */
const getTransferPatience = ({ place, lost }: Transfer): number =>
  place === 'sending' || lost.length > 0 ? DAY_MS : HOUR_MS;

/** Drops what the server has not settled within a day. */
function forgetOld(state: DepositState, at: number): DepositState {
  const { deposits, transfer } = state;
  const present = getInHand(state);
  return {
    ...state,
    inHand: present && at - present.since < getPatience(present) ? present.key : undefined,
    deposits: deposits.filter(({ since }) => at - since < DAY_MS),
    transfer: transfer && at - transfer.since < getTransferPatience(transfer) ? transfer : undefined,
  };
}
