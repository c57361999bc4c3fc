import { apolloClient } from '@/shared/api';
import { GetGamesForWinnersPaneDocument } from '../api/games.federated';
import { uniqueGames } from '../gameList';
import type { GameV2 } from '../gameV2';

/** The game with this slug; undefined when the casino has none. Rejects when the request fails. */
export async function fetchGame(slug: string): Promise<GameV2 | undefined> {
  const { data } = await apolloClient.query({ query: GetGamesForWinnersPaneDocument, variables: { slug } });
  return uniqueGames(data?.gamesv2?.items)[0];
}
