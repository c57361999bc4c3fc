import { storage } from '@/shared/platform/storage';
import { createPlayerStore } from '@/shared/session';
import { readTransactionStatus, type TransactionState } from './transactionStatus';

/** The deposit that the server has created last, until the player has learned how it ended. */
export type RunningDeposit = {
  /** Missing when the server has named none, or its answer got lost. */
  readonly id?: string;
  /**
   * `address`: the server looks for the payment page. `missing`: none has been heard of in time. `page`: the player is on
   * that page; `left`: he has come back from it. `outside`: he pays on his phone or in another application, or has paid
   * already, and the casino only has to hear of it.
   */
  readonly stage: 'address' | 'missing' | 'page' | 'left' | 'outside';
  readonly state: TransactionState;
  /** The address of the payment page. */
  readonly redirectUrl?: string;
};

type Transaction = { readonly status?: string | null; readonly redirectUrl?: string | null };

type State = { readonly deposit: RunningDeposit | undefined };

/** It outlives the screens: a player who leaves and comes back does not find a form as if nothing had happened. */
export const useRunningDeposit = createPlayerStore<State>(() => ({ deposit: undefined }));

const KEY = 'runningDeposit';
/** Stands before the id of a deposit whose player is on its payment page. */
const ON_PAGE = 'page:';

/** What the device remembers of a deposit that may be paid while the application is closed. */
function describe({ id = '', stage }: RunningDeposit): string | undefined {
  if (stage === 'outside') return id;
  // Whoever has left the page is not followed beyond the next start.
  return stage === 'page' && id ? ON_PAGE + id : undefined;
}

/** Phones close an application while its user is in another one, to confirm the payment in his bank's, for instance. */
function hold(deposit: RunningDeposit | undefined): void {
  useRunningDeposit.setState({ deposit });
  const kept = deposit && !isSettled(deposit) ? describe(deposit) : undefined;
  if (kept === undefined) storage.remove(KEY);
  else storage.set(KEY, kept);
}

const change = (part: Partial<RunningDeposit>): void => {
  const { deposit } = useRunningDeposit.getState();
  if (deposit) hold({ ...deposit, ...part });
};

export const beginDeposit = (deposit: Omit<RunningDeposit, 'state'> & { state?: TransactionState }): void =>
  hold({ state: 'running', ...deposit });

/** After a restart of the application. */
export function takeUpDeposit(): void {
  const kept = storage.getString(KEY);
  if (kept === undefined || useRunningDeposit.getState().deposit) return;
  if (kept.startsWith(ON_PAGE)) hold({ id: kept.slice(ON_PAGE.length), stage: 'left', state: 'running' });
  else hold({ id: kept || undefined, stage: 'outside', state: kept ? 'running' : 'unknown' });
}

/** What the server says of a transaction; nothing when another deposit has taken its place. */
export function receiveTransaction(id: string, { status, redirectUrl }: Transaction): void {
  const { deposit } = useRunningDeposit.getState();
  if (deposit?.id !== id) return;
  // An address is there to be paid at, whatever the status says.
  if (redirectUrl && isAwaitingPage(deposit)) change({ redirectUrl });
  else change({ state: readTransactionStatus(status) });
}

export const isSettled = ({ state }: RunningDeposit): boolean => state === 'success' || state === 'failure';

/** The player has pressed and waits for his payment page. */
export const isAwaitingPage = (deposit: RunningDeposit | undefined): boolean =>
  deposit?.stage === 'address' && deposit.state === 'running';

/** Nobody can say any more whether there will be a payment page. */
export function stopAwaitingPage(): void {
  const { deposit } = useRunningDeposit.getState();
  if (isAwaitingPage(deposit) && !deposit?.redirectUrl) change({ stage: 'missing' });
}

export const enterPaymentPage = (): void => change({ stage: 'page' });

export function leavePaymentPage(): void {
  if (useRunningDeposit.getState().deposit?.stage === 'page') change({ stage: 'left' });
}

/** The player has been led to another application, or his payment page says that he has paid. */
export const continueOutside = (): void => change({ stage: 'outside' });

export const forgetDeposit = (): void => hold(undefined);
