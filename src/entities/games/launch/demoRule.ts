import { DemoAvailability, getAppConfig, useAppConfig } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import type { GameV2 } from '../gameV2';
import { getLaunchAdapter } from './launchAdapters';

type Game = Pick<GameV2, 'demoAvailable' | 'aggregator'> | undefined;

function mayPlayDemo(game: Game, availability: string | null | undefined, isAuth: boolean): boolean {
  if (!game?.demoAvailable) return false;
  if (!isAuth) return availability === DemoAvailability.always || availability === DemoAvailability.unauth;
  return availability === DemoAvailability.always && getLaunchAdapter(game.aggregator).hasDemoMode;
}

/** Whether the present player or visitor may play the game's demo. */
export const useDemoAllowed = (game: Game): boolean =>
  mayPlayDemo(
    game,
    useAppConfig().config?.demoAvailability,
    useAuth((state) => state.isAuth),
  );

/** The same for event handlers: a list of thousands of tiles should subscribe to nothing. */
export const isDemoAllowed = (game: Game): boolean =>
  mayPlayDemo(game, getAppConfig()?.demoAvailability, useAuth.getState().isAuth);
