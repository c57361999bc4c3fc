import type { StoredKey } from '@/shared/config/storedKeys';
import { storage } from '@/shared/platform/storage';
import type { DepositBonusChoice } from './depositBonus';
import { type Deposit, type DepositState, getInHand, isSettled, noDeposits } from './depositMachine';
import { getFollowed } from './depositViews';
import type { Transfer } from './transferMachine';

/** Prefix of the id of a deposit whose player was on its payment page. */
const ON_PAGE = 'page:';

/**
 * What the device keeps of the state: phones close an application while its user is in another one, to confirm a
 * payment in his bank's, for instance.
 */
function describe(state: DepositState) {
  const present = getInHand(state);
  const runningDeposit = describePlace(present);
  // The present one too, even when it has ended or has no id: its age counts from its press on.
  const kept = new Set(getFollowed(state));
  if (present && runningDeposit !== undefined) kept.add(present);
  return {
    runningDeposit,
    followedDeposits: [...kept].map(({ id = '', since }) => `${since} ${id}`).join('\n') || undefined,
    ...describeTransfer(state.transfer),
  } satisfies Partial<Record<StoredKey, string | undefined>>;
}

function describePlace(deposit: Deposit | undefined): string | undefined {
  if (!deposit || deposit.isTold) return undefined;
  const { id = '', place, way } = deposit;
  if (isSettled(deposit) || place === 'guided' || place === 'elsewhere') return id;
  if (place === 'page' || place === 'back') return ON_PAGE + id;
  // The player may be asked for the money on his phone before our request is answered.
  return place === 'sending' && way === 'phone' ? id : undefined;
}

function describeTransfer(transfer: Transfer | undefined) {
  const kept = transfer?.place === 'asking' || transfer?.place === 'arrived' ? undefined : transfer;
  return {
    manualTransfer: kept && [kept.since, kept.amount, kept.methodId].join(' '),
    transferBonus: kept?.bonus && [kept.bonus.bonusChoice, kept.bonus.campaignId].join(' '),
    // The next run will not hear what became of a reference that is on its way.
    lostReferences: kept && ([...kept.lost, kept.reference].filter(Boolean).join(' ') || undefined),
  };
}

export function storeDeposits(state: DepositState): void {
  for (const [key, text] of Object.entries(describe(state)) as [StoredKey, string | undefined][]) {
    if (text === storage.getString(key)) continue;
    if (text === undefined) storage.remove(key);
    else storage.set(key, text);
  }
}

/** The state that an earlier run of the application has stored. */
export function readStoredDeposits(now: number): DepositState {
  const running = storage.getString('runningDeposit');
  const followed = (storage.getString('followedDeposits') ?? '').split('\n').flatMap((line) => {
    const [since, ...id] = line.split(' ');
    return Number(since) && id.length > 0 ? [restore(id.join(' '), Number(since))] : [];
  });
  const transfer = readTransfer();
  if (running === undefined) return { ...noDeposits, deposits: followed, transfer };

  const wasOnPage = running.startsWith(ON_PAGE);
  const present = restore(wasOnPage ? running.slice(ON_PAGE.length) : running, now);
  const inHand = {
    ...(followed.find(({ key }) => key === present.key) ?? present),
    place: wasOnPage ? 'back' : 'elsewhere',
  } as const;
  const others = followed.filter(({ key }) => key !== inHand.key);
  return { ...noDeposits, deposits: [...others, inHand], inHand: inHand.key, transfer };
}

const restore = (id: string, since: number): Deposit => ({
  key: `kept ${id}`,
  id: id || undefined,
  since,
  way: 'page',
  place: 'back',
  isAsked: false,
  isTold: false,
});

function readTransfer(): Transfer | undefined {
  const [since, amount, ...method] = storage.getString('manualTransfer')?.split(' ') ?? [];
  if (!Number(since) || !Number(amount) || !amount) return undefined;
  const bonus = storage.getString('transferBonus')?.split(' ');
  const lost = storage.getString('lostReferences')?.split(' ') ?? [];
  return {
    since: Number(since),
    place: lost.length > 0 ? 'confirm' : 'details',
    lost,
    amount,
    methodId: method.join(' '),
    bonus: bonus && {
      bonusChoice: (bonus[0] as DepositBonusChoice) || undefined,
      campaignId: bonus.slice(1).join(' ') || undefined,
    },
  };
}
