import type { TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { CompleteBankAccountVerificationDocument } from './api/bankAccounts.federated';
import { CompleteBankCardVerificationDocument } from './api/bankCards.federated';

/** `complete` never fails: true when the server has taken the verification, false for whatever else happened. */
function useCompletion<Data>(mutation: TypedDocumentNode<Data, { verificationId: string }>) {
  const [send, { loading }] = useMutation<Data, { verificationId: string }>(mutation);
  const complete = (verificationId: string): Promise<boolean> =>
    send({ variables: { verificationId } }).then(
      () => true,
      () => false,
    );
  return { complete, loading };
}

export const useCompleteBankAccountVerification = () =>
  useCompletion(CompleteBankAccountVerificationDocument);

export const useCompleteBankCardVerification = () => useCompletion(CompleteBankCardVerificationDocument);
