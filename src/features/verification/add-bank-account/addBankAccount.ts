import {
  CreateBankAccountDocument,
  GetBankAccountsDocument,
  KycGraphQLErrorKey,
} from '@/entities/payment-methods';
import { apolloClient, fetchFresh, getGraphQLErrorKey } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isUndone } from '@/shared/submission';

export type BankAccountDetails = VariablesOf<typeof CreateBankAccountDocument>;

const ANSWER_LIMIT_MS = 4_000;

/** Sent without an answer: the server may have added it, or still do so. Outlives the form. */
const useUnanswered = createPlayerStore<{ details?: string }>(() => ({}));

/** The id of the account with exactly these details, if the player has one. */
async function findAccount(details: BankAccountDetails): Promise<number | undefined> {
  const answer = await fetchFresh(GetBankAccountsDocument);
  const names = Object.keys(details) as (keyof BankAccountDetails)[];
  return answer?.getBankAccounts?.bankAccounts?.find((account) =>
    names.every((name) => account?.[name] === details[name]),
  )?.id;
}

/**
 * Adds a bank account and returns its id. If the answer gets lost, the player's accounts show whether it was added;
 * rejects with the request's failure when they don't have it yet.
 */
export async function addBankAccount(details: BankAccountDetails): Promise<number | undefined> {
  const isSamePlayer = rememberPlayer();
  const sent = JSON.stringify(details);
  const wasUnanswered = useUnanswered.getState().details === sent;
  try {
    const { data } = await apolloClient.mutate({ mutation: CreateBankAccountDocument, variables: details });
    if (!data?.createBankAccount) throw new Error('The server answered without a bank account');
    return data.createBankAccount.bankAccount?.id;
  } catch (failure) {
    // An earlier press may have added it. Only the list tells: he may have had the number before, with other details.
    const mayBeAdded =
      wasUnanswered && getGraphQLErrorKey(failure) === KycGraphQLErrorKey.USER_BANK_ACCOUNT_EXISTS;
    if ((isUndone(failure) && !mayBeAdded) || !isSamePlayer()) throw failure;
    useUnanswered.setState({ details: sent });
    const id = await askUntilSettled(
      () => findAccount(details),
      (found) => found,
      ANSWER_LIMIT_MS,
    );
    if (id === undefined) throw failure;
    return id;
  }
}
