import { reloadPromoPageBonuses } from '@/entities/bonus';
import { onPlayerKnown, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { rememberPlace } from '@/navigation/routes';
import { apolloClient, fetchFresh } from '@/shared/api';
import { t } from '@/shared/i18n';
import { poll } from '@/shared/lib/poll';
import { withTimeout } from '@/shared/lib/withTimeout';
import { network } from '@/shared/platform/network';
import { createPlayerStore, serverNow } from '@/shared/session';
import { isUndone, OfflineError } from '@/shared/submission';
import { showToastSuccess } from '@/shared/ui';
import { CreateDepositAsyncDocument, GetDepositTransactionDocument } from '../api/deposits.federated';
import {
  type Deposit,
  type DepositEffect,
  type DepositEvent,
  type DepositInput,
  type DepositState,
  noDeposits,
  stepDeposit,
} from './depositMachine';
import { getKeysAside } from './depositViews';
import { guardFirstManualDepositStep, sendReference } from './manualDeposit';
import { readStoredDeposits, storeDeposits } from './storedDeposits';
import type { Transfer, TransferEvent } from './transferMachine';

const ANSWER_LIMIT_MS = 5_000;

/**
 * Holds the state of `depositMachine` and runs its effects. It is reset when the session ends, so late answers find
 * no deposit with their key. Screens read it with the selectors of `depositViews`.
 */
export const useDeposits = createPlayerStore<DepositState>(() => noDeposits);

export function dispatchDeposit(event: DepositEvent): void {
  const before = useDeposits.getState();
  const [state, effects] = stepDeposit(before, event);
  if (state !== before) {
    useDeposits.setState(state, true);
    storeDeposits(state);
  }
  for (const effect of effects) perform(effect);
}

function perform(effect: DepositEffect): void {
  switch (effect.type) {
    case 'create':
      void createDeposit(effect.key, effect.input).then(dispatchDeposit);
      break;
    case 'ask':
      void askTransaction(effect.key);
      break;
    case 'refreshPlayer':
      // A link can open the outcome to a visitor, who has no profile. At a start, the restored session brings it.
      if (useAuth.getState().isAuth) void useProfile.getState().loadProfileInBackground();
      // The deposit may have brought a bonus.
      if (effect.hasPaid) reloadPromoPageBonuses().catch(() => {});
      break;
    case 'askForTransfer':
      void askForTransfer(effect.since).then(dispatchDeposit);
      break;
    case 'sendReference':
      void sendReference(effect, dispatchDeposit).then(dispatchDeposit);
      break;
    case 'tellArrival':
      // Wherever the player is: he waits for it.
      showToastSuccess(t('depositScreen:manualDeposit.successMessage'));
  }
}

async function askForTransfer(since: number): Promise<TransferEvent> {
  const isHere = rememberPlace();
  const isWanted = () => isHere() && useDeposits.getState().transfer?.since === since;
  const isAllowed = await guardFirstManualDepositStep(isWanted);
  return { type: isAllowed ? 'transferAllowed' : 'transferBarred', since };
}

async function createDeposit(key: string, input: DepositInput): Promise<DepositEvent> {
  try {
    if (await network.isCutOff()) throw new OfflineError();
    const { data } = await apolloClient.mutate({
      mutation: CreateDepositAsyncDocument,
      variables: { input },
    });
    if (!data?.createDepositAsync) return { type: 'lost', key };
    return { type: 'accepted', key, id: data.createDepositAsync.transactionId ?? undefined };
  } catch (failure) {
    return isUndone(failure) ? { type: 'refused', key, failure } : { type: 'lost', key };
  }
}

/** A press of the player on the form's button. */
export function pressDeposit(way: Deposit['way'], input: DepositInput): void {
  const at = serverNow();
  const key = `${at} ${useDeposits.getState().deposits.length}`;
  dispatchDeposit({ type: 'pressed', key, way, input, at });
}

/** The player wants to transfer an amount by hand. He sees where to send it once the casino allows it. */
export const beginTransfer = (transfer: Pick<Transfer, 'methodId' | 'amount' | 'bonus'>): void =>
  dispatchDeposit({ type: 'transferWanted', transfer: { ...transfer, since: serverNow() } });

/** Restores the deposits of an earlier run of the application. */
function takeUpDeposits(type: 'started' | 'opened'): void {
  const at = serverNow();
  dispatchDeposit({ type, kept: readStoredDeposits(at), at });
}

export const openDeposits = (): void => takeUpDeposits('opened');

/**
 * Phones close an application while its user pays in another one: after the next start the balance still updates by
 * itself.
 */
export const followKeptDeposits = (): void => takeUpDeposits('started');

// He may have been here before, with a deposit on its way.
onPlayerKnown(followKeptDeposits);

const ASIDE_INTERVAL_MS = 15_000;
let stopFollowing: (() => void) | undefined;

/** Updates the balance in the header, on whatever screen the player is. */
useDeposits.subscribe((state) => {
  const isNeeded = getKeysAside(state).length > 0;
  if (isNeeded === !!stopFollowing) return;
  stopFollowing?.();
  const askAll = () => Promise.all(getKeysAside(useDeposits.getState()).map(askTransaction));
  stopFollowing = isNeeded ? poll(askAll, ASIDE_INTERVAL_MS, { atOnce: true }) : undefined;
});

/** Asks the server for the status of a deposit. A late answer still counts. Never fails. */
export async function askTransaction(key: string): Promise<void> {
  const id = useDeposits.getState().deposits.find((deposit) => deposit.key === key)?.id;
  if (!id) return;
  const listen = async () => {
    const answer = await fetchFresh(GetDepositTransactionDocument, { input: { id } });
    const transaction = answer?.getTransaction?.transaction;
    if (!transaction) return;
    const { status, redirectUrl } = transaction;
    dispatchDeposit({ type: 'answered', key, status, redirectUrl });
  };
  await withTimeout(listen(), ANSWER_LIMIT_MS).catch(() => {});
  dispatchDeposit({ type: 'silent', key });
}
