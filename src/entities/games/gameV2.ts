import type { DocumentType } from '@/shared/api/federated';
import type { GameV2FragmentDoc } from './api/games.federated';

/** A game with the fields that lists, tiles and launches need. */
export type GameV2 = DocumentType<typeof GameV2FragmentDoc>;

declare module '@/navigation/routes/routeParams' {
  interface RouteModels {
    game: GameV2;
  }
}
