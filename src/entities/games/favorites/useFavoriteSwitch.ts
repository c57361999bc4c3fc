import { fetchFresh } from '@/shared/api';
import { askUntilSettled } from '@/shared/lib/askUntilSettled';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { isUndone } from '@/shared/submission';
import { FavoritesDocument } from '../api/favorites.federated';
import { refetchFavorites, useFavorites, useToggleFavorite } from './useFavorites';

/** The server may still be at work on a change whose answer got lost. */
const SETTLING_LIMIT_MS = 4_000;
const SETTLING_INTERVAL_MS = 1_000;

type Wish = {
  isFavorite: boolean;
  /**
   * False once the server has answered the change. The wish is kept then only if the list could not be read since, and
   * shown until it can: the list on screen is older.
   */
  isRunning: boolean;
};

/** What the player has pressed last, by game, until the server's list has it. Outlives the screen. */
const useWishes = createPlayerStore<Readonly<Record<number, Wish | undefined>>>(() => ({}));

/** Whether the server lists the game. Reloads the lists on screen; there may be none, once the player has left. */
async function readIsListed(gameId: number): Promise<boolean> {
  const shown = await refetchFavorites();
  const favorites = shown ?? (await fetchFresh(FavoritesDocument))?.getFavoritesv2?.favorites;
  // The list may be null while it has no entries.
  return !!favorites?.includes(gameId);
}

/**
 * Changes the server's list until it is as the player wants it. The mutation toggles, so each change waits for the
 * outcome of the one before and looks at the list first; `shown` is what was on screen, for when that fails.
 */
async function follow(
  gameId: number,
  shown: boolean | undefined,
  toggle: () => Promise<unknown>,
): Promise<void> {
  const isSamePlayer = rememberPlayer();
  const settle = (wanted: boolean) =>
    askUntilSettled(
      // Nobody waits for the list after a sign-out.
      async () => isSamePlayer() && readIsListed(gameId),
      (isListed) => (isListed === wanted || !isSamePlayer() ? isListed : undefined),
      SETTLING_LIMIT_MS,
      SETTLING_INTERVAL_MS,
    );
  let isListed = await readIsListed(gameId).catch(() => undefined);
  let isFavorite = isListed ?? shown;
  while (
    isSamePlayer() &&
    isFavorite !== undefined &&
    isFavorite !== useWishes.getState()[gameId]?.isFavorite
  ) {
    const failure = await toggle().then(
      () => undefined,
      (reason: unknown) => reason,
    );
    if (isUndone(failure)) break;
    isListed = await settle(!isFavorite);
    // While the list fails, the server's answer to the change has to do.
    isFavorite = isListed ?? (failure ? undefined : !isFavorite);
  }
  const saved =
    isListed === undefined && isFavorite !== undefined ? { isFavorite, isRunning: false } : undefined;
  if (isSamePlayer()) useWishes.setState({ [gameId]: saved });
}

/** Whether the game is a favourite, and how to change that. A change shows at once. */
export function useFavoriteSwitch(gameId: number | null | undefined) {
  const { favorites, loading, error } = useFavorites(true);
  const [toggle] = useToggleFavorite();
  const wish = useWishes((wishes) => wishes[gameId ?? 0]);
  const isListed = gameId == null || favorites === undefined ? undefined : !!favorites?.includes(gameId);
  const shown = wish && (wish.isRunning || loading || error) ? wish.isFavorite : isListed;

  const toggleFavorite = () => {
    if (gameId == null) return;
    const isRunning = useWishes.getState()[gameId]?.isRunning;
    useWishes.setState({ [gameId]: { isFavorite: !shown, isRunning: true } });
    if (!isRunning) void follow(gameId, shown, () => toggle({ variables: { gameId } }));
  };
  return { isFavorite: !!shown, toggleFavorite };
}
