import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { DeviceType, GameContentType } from '@/shared/api/federated';
import {
  GetGameLaunchDocument,
  LaunchAlaroGameDocument,
  LaunchPekaplayGameDocument,
} from '../api/launch.federated';
import type { GameV2 } from '../gameV2';

export type LaunchRequest = {
  game: Pick<GameV2, 'externalId' | 'aggregator'>;
  /** ISO code */
  currency: string;
  isDemo: boolean;
  /** The proxy through which this market reaches the game, if any. */
  proxyOrigin?: string | null;
};

/** The page of a launched game: its address or its markup, or neither when the answer holds none. */
export type LaunchResult = { gameUrl?: string; gameHtml?: string };

/** How one aggregator launches its games. */
type Launch<Answer, Variables> = {
  document: TypedDocumentNode<Answer, Variables>;
  buildVariables: (request: LaunchRequest) => Variables;
  extractResult: (answer: Partial<Answer>) => LaunchResult;
  /** Whether the launch knows a demo mode. Without one it always plays for real money. */
  hasDemoMode: boolean;
};

export type LaunchAdapter = Launch<object, OperationVariables>;

/** The table mixes launches of different types; each gets its own variables and its own answer. */
const adapter = <Answer, Variables>(launch: Launch<Answer, Variables>) => launch as unknown as LaunchAdapter;

const buildInput = ({ game, currency, isDemo }: LaunchRequest) => ({
  input: {
    currency,
    lang: 'eng',
    device: DeviceType.Mobile,
    gameCode: game.externalId ?? '',
    mode: isDemo,
  },
});

const st8 = adapter({
  document: GetGameLaunchDocument,
  buildVariables: buildInput,
  extractResult: ({ getGameLaunch }) => ({ gameUrl: getGameLaunch?.gameUrl || undefined }),
  hasDemoMode: true,
});

const adapters = new Map([
  ['st8', st8],
  [
    'alaro',
    adapter({
      document: LaunchAlaroGameDocument,
      buildVariables: buildInput,
      extractResult: ({ launchAlaroGame: page }) =>
        page?.contentType === GameContentType.Html && page.gameHtml
          ? { gameHtml: page.gameHtml }
          : { gameUrl: page?.gameUrl || undefined },
      hasDemoMode: true,
    }),
  ],
  [
    'pekaplay',
    adapter({
      document: LaunchPekaplayGameDocument,
      buildVariables: ({ game, currency }) => ({
        gameId: game.externalId ?? '',
        currency,
        language: 'en',
      }),
      extractResult: ({ launchPekaplayGame }) => ({ gameUrl: launchPekaplayGame || undefined }),
      hasDemoMode: false,
    }),
  ],
]);

export const getLaunchAdapter = (aggregator: string | null | undefined): LaunchAdapter =>
  adapters.get(aggregator?.toLowerCase() ?? '') ?? st8;
