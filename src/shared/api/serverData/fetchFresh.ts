import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { apolloClient } from '../apolloClient';

export type Fetch = typeof fetchFresh;

/** The server's present data: nothing from the cache, and not the answer to an earlier request. */
export async function fetchFresh<TData, TVariables extends OperationVariables>(
  query: TypedDocumentNode<TData, TVariables>,
  ...[variables]: Record<string, never> extends TVariables
    ? [variables?: TVariables]
    : [variables: TVariables]
): Promise<TData | undefined> {
  const { data } = await apolloClient.query<TData, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  });
  return data as TData | undefined;
}
