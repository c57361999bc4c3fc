import { NetworkStatus, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import { GetGamesForWinnersPaneDocument } from './api/games.federated';
import { uniqueGames } from './gameList';

export type GamesFilter = VariablesOf<typeof GetGamesForWinnersPaneDocument>;
type Answer = DocumentType<typeof GetGamesForWinnersPaneDocument>;
type Options = { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy };

/** The games that match `filter`: slug, provider, ids … */
export const useGames = (filter: GamesFilter, skip = false) =>
  usePagedGames(GetGamesForWinnersPaneDocument, filter, { skip });

/** The games of a query that comes in pages, all loaded pages in one list. */
export function usePagedGames<Filter extends GamesFilter>(
  query: TypedDocumentNode<Answer, Filter>,
  filter: Filter,
  { skip = false, fetchPolicy }: Options = {},
) {
  const { data, previousData, error, networkStatus, fetchMore, refetch } = useQuery<Answer, GamesFilter>(
    query,
    {
      variables: filter,
      skip,
      fetchPolicy,
    },
  );
  const answer = skip ? undefined : data?.gamesv2;
  const hasNextPage = answer?.hasNextPage ?? false;
  const games = uniqueGames(answer?.items);
  return {
    games,
    /** Undefined without an answer, null when the answer holds no games. */
    data: answer && games,
    listId: JSON.stringify(filter),
    total: answer?.total,
    hasNextPage,
    /** The games for the previous filter, while those for this one load. */
    previousGames: uniqueGames(previousData?.gamesv2?.items),
    /** The first page for this filter is loading; later pages and refreshes load beside what is shown. */
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    /** Any request is running, also one for a later page or a refresh. */
    fetching: !skip && networkStatus < NetworkStatus.ready,
    error,
    async loadNextPage(): Promise<void> {
      if (!hasNextPage || networkStatus !== NetworkStatus.ready) return;
      await fetchMore({ variables: { ...filter, page: (answer?.page ?? 0) + 1 } });
    },
    refetch: () => refetch(),
  };
}
