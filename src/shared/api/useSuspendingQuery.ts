import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { skipToken, useSuspenseQuery } from '@apollo/client/react';
import { useContext, useState } from 'react';
import { ResetKeyContext } from '@/shared/lib/resetKey';
import { findFirstAnswer, NOTHING, useFirstAnswers } from './firstAnswers';

/**
 * The answer to a query, from the Apollo cache or by suspending. A first request that fails is thrown to the nearest
 * error boundary; a later failure leaves what is shown. Without variables nothing is requested.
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
  // Apollo keeps a failed query for a while. A new `queryKey` sends it again.
  const [attempt] = useState(useContext(ResetKeyContext));
  const first = useFirstAnswers(() => findFirstAnswer(query, variables));
  const { data, error } = useSuspenseQuery<unknown, OperationVariables>(
    first ? NOTHING : query,
    !first && variables ? { variables, errorPolicy: 'all', queryKey: [attempt] } : skipToken,
  );
  const answer = (first ?? (error ? undefined : data)) as TData | undefined;
  const [last, setLast] = useState({ answer, shown: answer });
  let { shown } = last;
  if (answer && answer !== last.answer) {
    // The cache returns a first answer as a new object: that alone must not re-render anything.
    if (JSON.stringify(answer) !== JSON.stringify(shown)) shown = answer;
    setLast({ answer, shown });
  }
  if (!variables) return undefined;
  if (!shown) throw error;
  return shown;
}
