import { graphql } from '@/shared/api/federated';

export const GetSportsbookSessionDocument = graphql(`
  query GetSportsbookSession($language: String!, $currency: String!) @federated {
    getSportsbookSession(language: $language, currency: $currency) {
      iframeUrl
      sessionExpiry
      currency
      language
      needsRefresh
    }
  }
`);

export const GetGuestSportsbookUrlDocument = graphql(`
  query GetGuestSportsbookUrl($language: String!) @federated {
    getGuestSportsbookUrl(language: $language) {
      iframeUrl
      language
      isGuest
    }
  }
`);
