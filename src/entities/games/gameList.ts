import type { GameV2 } from './gameV2';

export const getGameKey = ({ gameId, id }: Pick<GameV2, 'gameId' | 'id'>): string => String(gameId ?? id);

type Games = readonly (GameV2 | null | undefined)[] | null | undefined;

/**
 * The games of a server's list without null entries and duplicates: pages overlap when the list changes in between.
 */
export function uniqueGames(games: Games): GameV2[] {
  const byKey = new Map<string, GameV2>();
  for (const game of games ?? []) {
    if (game && !byKey.has(getGameKey(game))) byKey.set(getGameKey(game), game);
  }
  return [...byKey.values()];
}
