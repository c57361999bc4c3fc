import { useQuery } from '@apollo/client/react';
import { GetExchangeGameDocument } from '../api/exchange.federated';

/** To the server the exchange is one fixed game of an aggregator. */
export const EXCHANGE_GAME_ID = 978_148_859;
export const EXCHANGE_AGGREGATOR = 'pekaplay';

export function useExchangeGame() {
  const { data, loading, error, refetch } = useQuery(GetExchangeGameDocument, {
    variables: { gameIds: [EXCHANGE_GAME_ID] },
    fetchPolicy: 'cache-and-network',
  });
  const answer = data?.getGamesByGameIdsv2;
  return {
    externalId: (answer?.success && answer.games?.[0]?.externalId) || undefined,
    loading,
    error,
    refetch,
  };
}
