import { useAuth } from '@/entities/session';
import { MainStackRoutes, openSignIn, rootNavigationRef, usePendingLaunchStore } from '@/navigation/routes';
import type { GameV2 } from '../gameV2';

/** Opens the game for real money. A visitor signs in first, and the game starts after that. */
export function playGame(game: GameV2): void {
  if (useAuth.getState().isAuth) {
    openPlayScreen({ game });
  } else {
    usePendingLaunchStore.getState().setPendingGame(game);
    openSignIn();
  }
}

export const playDemo = (game: GameV2): void => openPlayScreen({ game, demo: true });

function openPlayScreen(params: { game: GameV2; demo?: true }): void {
  if (rootNavigationRef.isReady()) rootNavigationRef.navigate(MainStackRoutes.Play, params);
}
