import { NetworkStatus, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { apolloClient } from './apolloClient';
import { NOTHING, useFirstAnswers } from './firstAnswers';

type Result<TData> = Pick<useQuery.Result<TData>, 'loading' | 'error' | 'networkStatus'> & {
  data: TData | undefined;
  previousData: TData | undefined;
  refetch: () => Promise<{ data?: TData }>;
};

/**
 * `useQuery` for data that the first screen does not need: it waits until that is rendered, and counts as loading
 * until then.
 */
export function useLaterQuery<TData>(
  query: TypedDocumentNode<TData, Record<string, never>>,
  options: useQuery.Options<TData> = {},
): Result<TData> {
  const isHeld = useFirstAnswers(({ answers }) => !!answers);
  const result = useQuery<TData>(
    isHeld ? (NOTHING as typeof query) : query,
    isHeld ? { skip: true } : options,
  ) as Result<TData>;
  if (!isHeld) return result;
  const refetch = () => apolloClient.query<TData>({ query, fetchPolicy: 'network-only' });
  return { ...result, loading: true, networkStatus: NetworkStatus.loading, refetch };
}
