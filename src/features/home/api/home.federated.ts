import { graphql } from '@/shared/api/federated';

export const HomeFederatedDataDocument = graphql(`
  query HomeFederatedData @federated {
    getAppConfig {
      success
      data {
        ...AppConfig
        icons {
          ...AppConfigIcons
        }
        analytics {
          ...AppConfigAnalytics
        }
        recaptchaConfiguration {
          ...RecaptchaConfiguration
        }
      }
    }
    promoPageBonuses {
      items {
        __typename
        ... on UserBonus {
          ...PromoPageUserBonus
        }
        ... on Bonus {
          ...PromoPageBonus
        }
      }
    }
    categoryPlacementv2 {
      categoryPlacement {
        mainCategories {
          ...CategoryPlacementItemV2
        }
        mainFavoritesPosition
        lobbyFavoritesPosition
        searchNavMenuCategory {
          ...CategoryPlacementItemV2
        }
      }
    }
    providerRankingv2(input: { devices: [mobile] }) {
      providerList {
        ...ProviderV2
      }
      providerWidget {
        ...ProviderV2
      }
    }
  }
`);
