import { useEffect, useState } from 'react';
import { useFavorites, useToggleFavorite } from './useFavorites';

/** Whether the player likes the game, and its change: shown at once, then as the server's list says. */
export function useFavoriteSwitch(gameId: number | null | undefined) {
  const { favorites, refetchFavorites } = useFavorites(true);
  const [toggle] = useToggleFavorite(gameId ?? 0);
  const isListed = gameId != null && !!favorites?.includes(gameId);

  const [isFavorite, setIsFavorite] = useState(isListed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new list decides, also one that says the same
  useEffect(() => setIsFavorite(isListed), [favorites, isListed]);

  const toggleFavorite = async () => {
    if (gameId == null) return;
    setIsFavorite(!isFavorite);
    try {
      await toggle();
    } catch {
      // The server may have refused it, or only its answer got lost: its list tells.
      const list = await refetchFavorites().catch(() => undefined);
      setIsFavorite(list?.data?.getFavoritesv2?.favorites?.includes(gameId) ?? isListed);
    }
  };
  return { isFavorite, toggleFavorite };
}
