import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/federated';
import { GetGamesByGameIdsDocument } from './api/games.federated';

type Games = NonNullable<DocumentType<typeof GetGamesByGameIdsDocument>['getGamesByGameIdsv2']>['games'];

const entriesOf = (games: Games) => games?.filter((game) => !!game) ?? [];

/** Games by id, with the fields that tiles show. Without ids there is no request. */
export function useGamesById(gameIds: number[]) {
  const { data, loading, error, refetch } = useQuery(GetGamesByGameIdsDocument, {
    variables: { gameIds },
    fetchPolicy: 'cache-and-network',
    skip: gameIds.length === 0,
  });
  const answer = data?.getGamesByGameIdsv2;
  return { data: answer && entriesOf(answer.games), loading, error, refetch };
}
