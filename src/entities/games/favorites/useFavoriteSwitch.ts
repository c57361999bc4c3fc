import { useState } from 'react';
import { useFavorites, useToggleFavorite } from './useFavorites';

/**
 * Whether the game is a favourite, and how to change that. The change shows at once, until the server's list arrives.
 */
export function useFavoriteSwitch(gameId: number | null | undefined) {
  const { favorites, refetchFavorites } = useFavorites(true);
  const [toggle] = useToggleFavorite(gameId ?? 0);
  const isListed = gameId != null && !!favorites?.includes(gameId);

  /** What the player has pressed, until a newer list arrives. */
  const [pressed, setPressed] = useState<{ isFavorite: boolean; list: typeof favorites }>();
  const isFavorite = pressed && pressed.list === favorites ? pressed.isFavorite : isListed;

  const readIsListed = async () =>
    (await refetchFavorites()).data?.getFavoritesv2?.favorites?.includes(gameId ?? 0);

  const turnTo = async (wanted: boolean) => {
    // The mutation toggles: without knowing the server's value it could do the opposite.
    if (favorites || (await readIsListed()) !== wanted) await toggle();
  };

  const toggleFavorite = async () => {
    if (gameId == null) return;
    setPressed({ isFavorite: !isFavorite, list: favorites });
    try {
      await turnTo(!isFavorite);
    } catch {
      // The server may have saved the change although its answer got lost, so read its list.
      await readIsListed().catch(() => undefined);
      setPressed(undefined);
    }
  };
  return { isFavorite, toggleFavorite };
}
