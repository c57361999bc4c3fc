import { type Claim, type Deposit, type DepositState, getInHand, isSettled } from './depositMachine';
import type { Transfer } from './transferMachine';

/** `asking`: the server is being asked for its word. */
export type DepositOutcome = 'success' | 'failure' | 'running' | 'unknown' | 'asking';

/** The outcome of a deposit, as far as it is known. */
function getOutcome({ id, word, claim, isAsked }: Deposit): DepositOutcome {
  if (word === 'success' || word === 'failure') return word;
  if (!id) return claim ?? 'unknown';
  if (!isAsked) return 'asking';
  // The server still waits for money that the payment page calls lost: one of them is wrong.
  return claim === 'failure' ? 'unknown' : (word ?? 'unknown');
}

const getPresent = (state: DepositState): Deposit | undefined => {
  const deposit = getInHand(state);
  return deposit?.isTold ? undefined : deposit;
};

/** The deposit that the player is making or waits for; nothing once he has seen how it ended. */
export const getPresentKey = (state: DepositState): string | undefined => getPresent(state)?.key;

/**
 * The deposit that a page or link is about: the present one, unless it has ended differently. One that the server can
 * be asked about comes first.
 */
export function getClaimedKey(state: DepositState, claim: Claim): string | undefined {
  const deposit = getInHand(state);
  const meant = deposit?.isTold && getOutcome(deposit) !== claim ? undefined : deposit;
  return (meant?.id ? meant : (getFollowed(state).at(-1) ?? meant))?.key;
}

/** How the deposit stands. Without one there is only a link's claim, and anybody can claim a success. */
export function getResult(
  state: DepositState,
  key: string | undefined,
  claim: Claim = 'success',
): DepositOutcome {
  const deposit = state.deposits.find((one) => one.key === key);
  if (deposit) return getOutcome(deposit);
  return claim === 'success' ? 'unknown' : claim;
}

/**
 * The outcome to show as soon as the player sees the screen; none while he is on the payment page. `unpayable`: it
 * failed before there was anything to pay.
 */
export function getNews(state: DepositState): Claim | 'unpayable' | undefined {
  const deposit = getPresent(state);
  if (!deposit || deposit.place === 'page') return undefined;
  const outcome = getOutcome(deposit);
  if (outcome === 'failure' && deposit.place === 'missing') return 'unpayable';
  return outcome === 'success' || outcome === 'failure' ? outcome : undefined;
}

/**
 * The player has a form in front of him, and nobody knows yet whether he has paid already: no payment page has come in
 * time, he is back from one, or the answer to a transfer's reference got lost.
 */
export function isUnsure(state: DepositState): boolean {
  const transfer = getBegunTransfer(state);
  if (transfer) return transfer.lost.length > 0 && !isReferenceUnderWay(transfer);
  const deposit = getPresent(state);
  return (deposit?.place === 'missing' || deposit?.place === 'back') && !isSettled(deposit);
}

/** What the button shows: that a payment page is being requested, or what to do on the phone. */
export function getProgress(state: DepositState): 'redirect' | 'no-redirect' | undefined {
  const deposit = getPresent(state);
  switch (deposit?.place) {
    case 'sending':
    case 'waiting':
      return 'redirect';
    case 'guided':
      return deposit.way === 'phone' ? 'no-redirect' : 'redirect';
    default:
      return undefined;
  }
}

/** The player has paid, or may have: he sees that, and no form that asks him to pay. */
export const isPending = (state: DepositState): boolean => getPresent(state)?.place === 'elsewhere';

/** A payment or a manual transfer is running: a reload must not unmount the form. */
export const isHeld = (state: DepositState): boolean =>
  !!getBegunTransfer(state) || !!getProgress(state) || getPresent(state)?.place === 'page';

/** A transfer whose bank details the player has seen: he may have sent the money. */
export const getBegunTransfer = ({ transfer }: DepositState): Transfer | undefined =>
  transfer?.place === 'asking' ? undefined : transfer;

const isReferenceUnderWay = ({ place }: Transfer): boolean => place === 'sending' || place === 'arrived';

/** The casino has the reference of a transfer, or may have. */
export const isReferenceSent = ({ transfer }: DepositState): boolean =>
  !!transfer && (transfer.lost.length > 0 || isReferenceUnderWay(transfer));

/** A transfer waits for the casino's answer. */
export const isTransferBusy = ({ transfer }: DepositState): boolean =>
  !!transfer && (transfer.place === 'asking' || isReferenceUnderWay(transfer));

/** The address that waits to be opened, once the player looks. */
export function getNewAddress(state: DepositState): string | undefined {
  const deposit = getPresent(state);
  return deposit?.place === 'waiting' ? deposit.url : undefined;
}

/** The payment page that the player has left, and to which the button leads back instead of a new deposit. */
export function getKeptPage(state: DepositState): string | undefined {
  const deposit = getPresent(state);
  return deposit?.place === 'back' ? deposit.url : undefined;
}

/** Which countdown is running: for the server's answer, the address of the page, or the instructions on the button. */
export function getClock(state: DepositState): 'answer' | 'address' | 'phone' | 'application' | undefined {
  const deposit = getPresent(state);
  if (deposit?.place === 'guided') return deposit.way === 'phone' ? 'phone' : 'application';
  if (deposit?.place === 'sending') return 'answer';
  return getProgress(state) && !deposit?.url ? 'address' : undefined;
}

export const isAwaitingAddress = (state: DepositState): boolean => getPresent(state)?.place === 'waiting';

/** Deposits whose outcome is not known yet. */
export const getFollowed = ({ deposits }: DepositState): Deposit[] =>
  deposits.filter((deposit) => deposit.id && !deposit.isTold && !isSettled(deposit));

export const getFollowedKey = (state: DepositState): string | undefined =>
  getFollowed(state).find(({ key }) => key === state.inHand)?.key;

/** Those that the player is not waiting for: earlier ones, and the present one while he is elsewhere. */
export const getKeysAside = (state: DepositState): string[] =>
  getFollowed(state).flatMap(({ key }) => (state.isOpen && key === state.inHand ? [] : [key]));
