import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { VariablesOf } from '@/shared/api/federated';
import { GetGamesForWinnersPaneDocument } from './api/games.federated';
import type { GameV2 } from './gameV2';

const isGame = (game: GameV2 | null | undefined): game is GameV2 => !!game;

/** Games by whatever `variables` name: slug, provider, ids … The pages that were fetched follow one another. */
export function useGames(variables: VariablesOf<typeof GetGamesForWinnersPaneDocument>, skip = false) {
  const { data, networkStatus, fetchMore, refetch } = useQuery(GetGamesForWinnersPaneDocument, {
    variables,
    skip,
  });
  const answer = skip ? undefined : data?.gamesv2;
  return {
    games: answer?.items?.filter(isGame) ?? [],
    page: answer?.page ?? 0,
    hasNextPage: answer?.hasNextPage ?? false,
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    fetchMore,
    refetch,
  };
}
