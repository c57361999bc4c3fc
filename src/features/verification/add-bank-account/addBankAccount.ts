import { CreateBankAccountDocument, GetBankAccountsDocument } from '@/entities/payment-methods';
import { apolloClient, fetchFresh } from '@/shared/api';
import type { VariablesOf } from '@/shared/api/federated';
import { isRefusal } from '@/shared/submission';

export type BankAccountDetails = VariablesOf<typeof CreateBankAccountDocument>;

/** The id of the account with this number, if the player has one. */
async function findAccount(accountNumber: string): Promise<number | undefined> {
  const answer = await fetchFresh(GetBankAccountsDocument);
  return answer?.getBankAccounts?.bankAccounts?.find((account) => account?.accountNumber === accountNumber)
    ?.id;
}

/**
 * Adds a bank account and returns its id. If the answer gets lost, the player's accounts show whether it was added;
 * rejects with the request's failure when it was not.
 */
export async function addBankAccount(details: BankAccountDetails): Promise<number | undefined> {
  try {
    const { data } = await apolloClient.mutate({ mutation: CreateBankAccountDocument, variables: details });
    if (!data?.createBankAccount) throw new Error('The server answered without a bank account');
    return data.createBankAccount.bankAccount?.id;
  } catch (failure) {
    const id = isRefusal(failure)
      ? undefined
      : await findAccount(details.accountNumber).catch(() => undefined);
    if (id === undefined) throw failure;
    return id;
  }
}
