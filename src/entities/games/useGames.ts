import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { VariablesOf } from '@/shared/api/federated';
import { GetGamesForWinnersPaneDocument } from './api/games.federated';
import { uniqueGames } from './gameList';

export type GamesFilter = VariablesOf<typeof GetGamesForWinnersPaneDocument>;

/** Games by whatever `filter` names: slug, provider, ids … The pages that were fetched follow one another. */
export function useGames(filter: GamesFilter, skip = false) {
  const { data, previousData, error, networkStatus, fetchMore, refetch } = useQuery(
    GetGamesForWinnersPaneDocument,
    {
      variables: filter,
      skip,
    },
  );
  const answer = skip ? undefined : data?.gamesv2;
  const hasNextPage = answer?.hasNextPage ?? false;
  const games = uniqueGames(answer?.items);
  return {
    games,
    /** The same as a load of a screen: undefined without an answer, null for one that holds no games. */
    data: answer && games,
    total: answer?.total ?? 0,
    hasNextPage,
    /** What was shown for the filter before this one, while the answer for this one is on its way. */
    previousGames: uniqueGames(previousData?.gamesv2?.items),
    /** The first answer for this filter is on its way; later pages and refreshes load beside what is shown. */
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    error,
    async fetchMore(): Promise<void> {
      if (!hasNextPage || networkStatus !== NetworkStatus.ready) return;
      await fetchMore({ variables: { ...filter, page: (answer?.page ?? 0) + 1 } });
    },
    refetch: () => refetch(),
  };
}
