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

  const readIsListed = async () =>
    (await refetchFavorites()).data?.getFavoritesv2?.favorites?.includes(gameId ?? 0);

  const toggleFavorite = async () => {
    if (gameId == null) return;
    const wanted = !isFavorite;
    setIsFavorite(wanted);
    try {
      // The server turns round what it has: before that is known, this may be the wrong way.
      if (favorites || (await readIsListed()) !== wanted) await toggle();
    } catch {
      // The server may have refused it, or only its answer got lost: its list tells.
      setIsFavorite((await readIsListed().catch(() => undefined)) ?? isListed);
    }
  };
  return { isFavorite, toggleFavorite };
}
