import { graphql } from '@/shared/api/federated';

export const GetGameLaunchDocument = graphql(`
  mutation getGameLaunch($input: GameLaunchInput!) @federated {
    getGameLaunch(input: $input) {
      gameUrl
    }
  }
`);

export const LaunchAlaroGameDocument = graphql(`
  mutation launchAlaroGame($input: LaunchAlaroGameInput!) @federated {
    launchAlaroGame(input: $input) {
      gameUrl
      gameHtml
      contentType
    }
  }
`);

export const LaunchPekaplayGameDocument = graphql(`
  mutation launchPekaplayGame($gameId: String!, $currency: String, $language: String) @federated {
    launchPekaplayGame(gameId: $gameId, currency: $currency, language: $language)
  }
`);
