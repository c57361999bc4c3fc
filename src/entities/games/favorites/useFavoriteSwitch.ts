import { fetchFresh } from '@/shared/api';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isUndone } from '@/shared/submission';
import { FavoritesDocument } from '../api/favorites.federated';
import { refetchFavorites, useFavorites, useToggleFavorite } from './useFavorites';

/** The server may still be at work on a change whose answer got lost. */
const SETTLING_LIMIT_MS = 15_000;
/** Nobody waits for the outcome: the change shows at once. */
const SETTLING_INTERVAL_MS = 2_000;

/** What the player has pressed last, by game, until the server's list has it. Outlives the screen. */
const useWishes = createPlayerStore<Readonly<Record<number, boolean | undefined>>>(() => ({}));

/** Whether the server lists the game. Reloads the lists on screen; there may be none, once the player has left. */
async function readIsListed(gameId: number): Promise<boolean> {
  const shown = await refetchFavorites();
  const favorites = shown ?? (await fetchFresh(FavoritesDocument))?.getFavoritesv2?.favorites;
  // The list may be null while it has no entries.
  return !!favorites?.includes(gameId);
}

/**
 * Changes the server's list until it is as the player wants it. The mutation toggles, so each change waits for the
 * outcome of the one before and looks at the list first.
 */
async function follow(gameId: number, toggle: () => Promise<unknown>): Promise<void> {
  const isSamePlayer = rememberPlayer();
  const settle = (wanted?: boolean) =>
    askUntilSettled(
      // Nobody waits for the list after a sign-out.
      async () => isSamePlayer() && readIsListed(gameId),
      (isListed) => (wanted === undefined || isListed === wanted || !isSamePlayer() ? isListed : undefined),
      SETTLING_LIMIT_MS,
      // Until the first look the change has not been sent.
      wanted === undefined ? undefined : SETTLING_INTERVAL_MS,
    );
  // A slow server's first answer is worth waiting for: without it the press would be lost.
  let isListed = (await settle()) ?? (await readIsListed(gameId).catch(() => undefined));
  while (isSamePlayer() && isListed !== undefined && isListed !== useWishes.getState()[gameId]) {
    const isRefused = await toggle().then(() => false, isUndone);
    if (isRefused) break;
    isListed = await settle(!isListed);
  }
  if (isSamePlayer()) useWishes.setState({ [gameId]: undefined });
}

/** Whether the game is a favourite, and how to change that. A change shows at once. */
export function useFavoriteSwitch(gameId: number | null | undefined) {
  const { favorites } = useFavorites(true);
  const [toggle] = useToggleFavorite();
  const wish = useWishes((wishes) => wishes[gameId ?? 0]);
  const isFavorite = wish ?? (gameId != null && !!favorites?.includes(gameId));

  const toggleFavorite = () => {
    if (gameId == null) return;
    const isRunning = useWishes.getState()[gameId] !== undefined;
    useWishes.setState({ [gameId]: !isFavorite });
    if (!isRunning) void follow(gameId, () => toggle({ variables: { gameId } }));
  };
  return { isFavorite, toggleFavorite };
}
