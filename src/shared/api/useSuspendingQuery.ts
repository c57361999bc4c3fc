import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { skipToken, useSuspenseQuery } from '@apollo/client/react';
import { useContext, useState } from 'react';
import { ResetKeyContext } from '@/shared/lib/resetKey';

/**
 * The answer to a query, from the client's cache or waited for in the nearest `Suspense`. A first request that fails
 * is thrown to the nearest boundary; a later one leaves what is shown. Without variables there is nothing to ask for.
 */
export function useSuspendingQuery<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables,
): TData;
export function useSuspendingQuery<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables | undefined,
): TData | undefined;
export function useSuspendingQuery<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  variables: TVariables | undefined,
): TData | undefined {
  // Apollo keeps a failed query for a while. Another `queryKey` sends it again.
  const [attempt] = useState(useContext(ResetKeyContext));
  const { data, error } = useSuspenseQuery<unknown, OperationVariables>(
    query,
    variables ? { variables, errorPolicy: 'all', queryKey: [attempt] } : skipToken,
  );
  const answer = error ? undefined : (data as TData | undefined);
  const [shown, setShown] = useState(answer);
  if (answer && answer !== shown) setShown(answer);
  if (!variables) return undefined;
  const present = answer ?? shown;
  if (!present) throw error;
  return present;
}
