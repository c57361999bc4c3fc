import {
  CreateBankAccountDocument,
  GetBankAccountsDocument,
  KycGraphQLErrorKey,
} from '@/entities/payment-methods';
import { apolloClient, getGraphQLErrorKey } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { poll } from '@/shared/lib/poll';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isUndone } from '@/shared/submission';

export type BankAccountDetails = VariablesOf<typeof CreateBankAccountDocument>;

const ANSWER_LIMIT_MS = 4_000;
const LISTING_INTERVAL_MS = 2_000;
const LISTING_LIMIT_MS = 10 * 60_000;

/** Accounts, by number, that were sent and have had no clear answer. Outlives the form. */
const useUnanswered = createPlayerStore<Readonly<Record<string, boolean>>>(() => ({}));

/** The id of the account with this number, if the player has one. Screens that show his accounts are updated. */
async function findAccount(accountNumber: string): Promise<number | undefined> {
  const { data } = await apolloClient.query({
    query: GetBankAccountsDocument,
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false, needsAnswer: true },
  });
  return data?.getBankAccounts?.bankAccounts?.find((account) => account?.accountNumber === accountNumber)?.id;
}

/** The server may add an account after the player has gone back to his withdrawal, which must offer it then. */
function lookUntilListed(accountNumber: string): () => void {
  const isSamePlayer = rememberPlayer();
  const end = Date.now() + LISTING_LIMIT_MS;
  const stop = poll(async () => {
    if (!isSamePlayer() || Date.now() > end || (await findAccount(accountNumber)) !== undefined)
      return stop();
    // Each failure doubles the interval.
    throw new Error('The account is not listed yet');
  }, LISTING_INTERVAL_MS);
  return stop;
}

/**
 * Adds a bank account and returns its id. If the answer gets lost, the player's accounts show whether it was added;
 * rejects with the request's failure when they don't have it yet.
 */
export async function addBankAccount(details: BankAccountDetails): Promise<number | undefined> {
  const { accountNumber } = details;
  const wasUnanswered = useUnanswered.getState()[accountNumber];
  useUnanswered.setState({ [accountNumber]: true });
  const stopLooking = lookUntilListed(accountNumber);
  try {
    const { data } = await apolloClient.mutate({ mutation: CreateBankAccountDocument, variables: details });
    if (!data?.createBankAccount) throw new Error('The server answered without a bank account');
    useUnanswered.setState({ [accountNumber]: false });
    return data.createBankAccount.bankAccount?.id;
  } catch (failure) {
    // An earlier press has added it.
    const isAdded =
      wasUnanswered && getGraphQLErrorKey(failure) === KycGraphQLErrorKey.USER_BANK_ACCOUNT_EXISTS;
    if (isUndone(failure) && !isAdded) {
      useUnanswered.setState({ [accountNumber]: false });
      stopLooking();
      throw failure;
    }
    const id = await askUntilSettled(
      () => findAccount(accountNumber),
      (found) => found,
      ANSWER_LIMIT_MS,
    );
    if (id === undefined && !isAdded) throw failure;
    return id;
  }
}
