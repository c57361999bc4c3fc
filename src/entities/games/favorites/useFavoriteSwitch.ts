import { useState } from 'react';
import { useFavorites, useToggleFavorite } from './useFavorites';

/** Whether the player likes the game, and its change: shown at once, then as the server's list says. */
export function useFavoriteSwitch(gameId: number | null | undefined) {
  const { favorites, refetchFavorites } = useFavorites(true);
  const [toggle] = useToggleFavorite(gameId ?? 0);
  const isListed = gameId != null && !!favorites?.includes(gameId);

  /** What the player has pressed, until there is a newer list than the one that he saw. */
  const [pressed, setPressed] = useState<{ isFavorite: boolean; list: typeof favorites }>();
  const isFavorite = pressed && pressed.list === favorites ? pressed.isFavorite : isListed;

  const readIsListed = async () =>
    (await refetchFavorites()).data?.getFavoritesv2?.favorites?.includes(gameId ?? 0);

  const turnTo = async (wanted: boolean) => {
    // The server turns round what it has: before that is known, this may be the wrong way.
    if (favorites || (await readIsListed()) !== wanted) await toggle();
  };

  const toggleFavorite = async () => {
    if (gameId == null) return;
    setPressed({ isFavorite: !isFavorite, list: favorites });
    try {
      await turnTo(!isFavorite);
    } catch {
      // The server may have refused it, or only its answer got lost: its list tells.
      await readIsListed().catch(() => undefined);
      setPressed(undefined);
    }
  };
  return { isFavorite, toggleFavorite };
}
