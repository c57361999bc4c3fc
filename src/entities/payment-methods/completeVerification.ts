import type { TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { network } from '@/shared/platform/network';
import { isRefusal } from '@/shared/submission';
import { CompleteBankAccountVerificationDocument } from './api/bankAccounts.federated';
import { CompleteBankCardVerificationDocument } from './api/bankCards.federated';

/** How long to wait before each further try. */
const PAUSES_MS = [1_000, 3_000];

/**
 * Never fails: true when the server has accepted the verification. Without an answer it is sent again, since the
 * player has done his part and cannot repeat it.
 */
async function sendUntilAnswered(send: () => Promise<unknown>): Promise<boolean> {
  let attempt = 0;
  for (;;) {
    try {
      await send();
      return true;
    } catch (failure) {
      const pause = PAUSES_MS[attempt];
      if (isRefusal(failure) || pause === undefined) return false;
      // An attempt without a network doesn't count.
      if (!(await network.isCutOff())) attempt += 1;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}

function useCompletion<Data>(mutation: TypedDocumentNode<Data, { verificationId: string }>) {
  const [send, { loading }] = useMutation<Data, { verificationId: string }>(mutation);
  const complete = (verificationId: string) =>
    sendUntilAnswered(() => send({ variables: { verificationId } }));
  return { complete, loading };
}

export const useCompleteBankAccountVerification = () =>
  useCompletion(CompleteBankAccountVerificationDocument);

export const useCompleteBankCardVerification = () => useCompletion(CompleteBankCardVerificationDocument);
