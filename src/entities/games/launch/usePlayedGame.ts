import type { MainStackParamList, MainStackRoutes } from '@/navigation/routes';
import { useGames } from '../useGames';

/** The game that the play screen was opened with: the game itself, or one that the server knows by its slug. */
export function usePlayedGame({ game, slug }: Partial<MainStackParamList[typeof MainStackRoutes.Play]>) {
  const lookup = useGames({ slug }, !!game || !slug);
  const data = game || !slug ? [game] : lookup.data;
  return { ...lookup, data, game: data?.[0] };
}
