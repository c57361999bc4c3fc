import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSuspenseQuery } from '@apollo/client/react';
import { useContext, useState } from 'react';
import { ResetKeyContext } from '@/shared/lib/resetKey';

/**
 * The answer to a query, from the client's cache or waited for in the nearest `Suspense`. A first request that fails
 * is thrown to the nearest boundary; a later one leaves what is shown.
 */
export function useSuspendingQuery<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables,
): TData {
  // The client remembers a failed request for a while: another try has to be another query to it.
  const [attempt] = useState(useContext(ResetKeyContext));
  const { data, error } = useSuspenseQuery<unknown, OperationVariables>(query, {
    variables,
    errorPolicy: 'all',
    queryKey: [attempt],
  });
  const answer = error ? undefined : (data as TData);
  const [shown, setShown] = useState(answer);
  if (answer && answer !== shown) setShown(answer);
  const present = answer ?? shown;
  if (!present) throw error;
  return present;
}
