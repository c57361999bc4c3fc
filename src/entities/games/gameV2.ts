import type { DocumentType } from '@/shared/api/federated';
import type { GameV2FragmentDoc } from './api/games.federated';

/** A game as every list, tile and launch knows it. */
export type GameV2 = DocumentType<typeof GameV2FragmentDoc>;

declare module '@/navigation/routes/routeParams' {
  interface RouteModels {
    game: GameV2;
  }
}
