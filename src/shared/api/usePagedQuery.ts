import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useRef } from 'react';
import { readList } from '@/shared/lib/keepGood';
import type { Pages } from '@/shared/ui';

type Page<Item> =
  | { items?: readonly (Item | null)[] | null; page?: number | null; nextPage?: number | null }
  | null
  | undefined;

type Options<Data, Variables, Item> = {
  variablesOf: (page: number) => Variables;
  read: (data: Data) => Page<Item>;
  skip?: boolean;
};

/**
 * A list that the server sends in pages, for `PagedList`. Pages and reloads never overlap: entries that were added
 * between two answers would shift others to another page.
 */
export function usePagedQuery<Data, Variables extends OperationVariables, Item>(
  document: TypedDocumentNode<Data, Variables>,
  { variablesOf, read, skip = false }: Options<Data, Variables, Item>,
): Pages<Item> {
  const variables = variablesOf(1);
  const { data, error, networkStatus, refetch, fetchMore } = useQuery<Data, OperationVariables>(document, {
    variables,
    skip,
    fetchPolicy: 'network-only',
    context: { needsAnswer: true },
  });
  const reload = useRef<Promise<unknown>>(undefined);
  const pageLoad = useRef<{ abort: () => void; ended: Promise<unknown> }>(undefined);
  // Apollo's type allows partial answers, which the error policy here rules out.
  const answer = data ? read(data as Data) : undefined;

  const loadPage = async (page: number, { signal }: AbortController) => {
    try {
      await fetchMore({
        variables: variablesOf(page),
        context: { needsAnswer: true, fetchOptions: { signal } },
      });
    } catch (failure) {
      if (!signal.aborted) throw failure;
    }
  };

  return {
    // A list without entries may come as null; what could not be filled is an error.
    data: data && ((answer && readList(answer.items ?? [])) ?? null),
    listId: JSON.stringify(variables),
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    error,
    refetch() {
      pageLoad.current?.abort();
      const before = pageLoad.current?.ended ?? Promise.resolve();
      const mine = before.then(() => refetch());
      const end = () => {
        if (reload.current === mine) reload.current = undefined;
      };
      mine.then(end, end);
      reload.current = mine;
      return mine;
    },
    hasNextPage: !!answer?.page && answer.nextPage != null,
    loadNextPage() {
      // The list is being reloaded; its new end will ask for the next page.
      if (reload.current) return reload.current.catch(() => {});
      const controller = new AbortController();
      const load = loadPage((answer?.page ?? 1) + 1, controller);
      pageLoad.current = { abort: () => controller.abort(), ended: load.catch(() => {}) };
      return load;
    },
  };
}
