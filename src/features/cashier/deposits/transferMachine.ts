/**
 * A deposit that the player transfers by hand: the part of `depositMachine` that knows how far he is, and what the
 * casino has of it. The casino finds the money by its reference.
 */
import { getGraphQLErrorKey, PaymentGatewayGraphQLErrorKey } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import type { CreateDepositDocument } from '../api/deposits.federated';
import type { DepositBonusChoice } from './depositBonus';

type Place =
  /** The amount is entered, and the casino says whether it still waits for an earlier transfer. */
  | 'asking'
  /** The player sees where to send the money. */
  | 'details'
  /** He has sent it and enters its reference. */
  | 'confirm'
  | 'sending'
  /** The casino has the reference, and the form closes as soon as the player sees it. */
  | 'arrived';

export type Transfer = {
  /** Also tells transfers apart. */
  readonly since: number;
  readonly place: Place;
  readonly methodId: string;
  readonly amount: string;
  /** Missing in what older versions have stored. */
  readonly bonus?: { readonly campaignId?: string; readonly bonusChoice?: DepositBonusChoice };
  /** The reference on its way to the casino. */
  readonly reference?: string;
  /** References whose answers got lost: the casino may have one of them. */
  readonly lost: readonly string[];
  /** Why the casino does not take the last reference, or why it was not sent. */
  readonly refusal?: unknown;
};

export type TransferInput = VariablesOf<typeof CreateDepositDocument> & { externalId: string };

export type TransferEvent =
  | { type: 'transferWanted'; transfer: Pick<Transfer, 'since' | 'methodId' | 'amount' | 'bonus'> }
  | { type: 'transferAllowed' | 'transferBarred'; since: number }
  | { type: 'transferMoved'; place: 'details' | 'confirm' }
  /** The player wants another amount or method. */
  | { type: 'transferDropped' }
  | { type: 'referencePressed'; input: TransferInput }
  | { type: 'referenceSent'; since: number; reference: string }
  | { type: 'referenceArrived' | 'referenceLost'; since: number }
  | { type: 'referenceRefused'; since: number; failure: unknown };

export type TransferEffect =
  | { type: 'askForTransfer'; since: number }
  /** `isUnsure`: an earlier one may have arrived, so the casino is asked before anything is sent. */
  | { type: 'sendReference'; since: number; input: TransferInput; isUnsure: boolean }
  | { type: 'tellArrival' };

type Step = [Transfer | undefined, TransferEffect[]];

export function stepTransfer(transfer: Transfer | undefined, event: TransferEvent): Step {
  if (event.type === 'transferWanted') {
    if (transfer?.place === 'asking' || transfer?.place === 'sending') return [transfer, []];
    const { since } = event.transfer;
    return [{ ...event.transfer, place: 'asking', lost: [] }, [{ type: 'askForTransfer', since }]];
  }
  // Late answers about a transfer that the player has left or dropped change nothing.
  if (!transfer || ('since' in event && event.since !== transfer.since)) return [transfer, []];
  const { place, reference, lost } = transfer;

  switch (event.type) {
    case 'transferAllowed':
      return [place === 'asking' ? { ...transfer, place: 'details' } : transfer, []];

    case 'transferBarred':
      return [place === 'asking' ? undefined : transfer, []];

    case 'transferMoved':
      return [isOpen(transfer) ? { ...transfer, place: event.place, refusal: undefined } : transfer, []];

    case 'transferDropped': {
      // Whatever the player chooses instead, he is warned while the casino may have a reference.
      const mayArrive = place === 'sending' || (isOpen(transfer) && lost.length > 0);
      return [mayArrive ? transfer : undefined, []];
    }

    case 'referencePressed': {
      if (place !== 'confirm') return [transfer, []];
      const { since } = transfer;
      const isUnsure = lost.length > 0;
      return [
        { ...transfer, place: 'sending', refusal: undefined },
        [{ type: 'sendReference', since, input: event.input, isUnsure }],
      ];
    }

    case 'referenceSent':
      return [place === 'sending' ? { ...transfer, reference: event.reference } : transfer, []];

    case 'referenceArrived':
      return arrive(transfer);

    case 'referenceLost': {
      const known = reference === undefined || lost.includes(reference) ? lost : [...lost, reference];
      return [{ ...transfer, place: 'confirm', reference: undefined, lost: known }, []];
    }

    case 'referenceRefused': {
      if (hasItAlready(transfer, event.failure)) return arrive(transfer);
      return [
        {
          ...transfer,
          place: 'confirm',
          reference: undefined,
          lost: lost.filter((one) => one !== reference),
          refusal: event.failure,
        },
        [],
      ];
    }
  }
}

/** The player can move between its steps. */
const isOpen = ({ place }: Transfer): boolean => place === 'details' || place === 'confirm';

const arrive = (transfer: Transfer): Step => [{ ...transfer, place: 'arrived' }, [{ type: 'tellArrival' }]];

/**
 * The casino refuses a reference because it has it already, from an earlier press whose answer got lost. A transfer
 * that it waits for must be this one: there was none when the player began.
 */
function hasItAlready({ reference, lost }: Transfer, failure: unknown): boolean {
  const key = getGraphQLErrorKey(failure);
  if (key === PaymentGatewayGraphQLErrorKey.ACTIVE_MANUAL_DEPOSIT_EXISTS) return lost.length > 0;
  return (
    key === PaymentGatewayGraphQLErrorKey.EXTERNAL_ID_ALREADY_USED && lost.some((one) => one === reference)
  );
}
