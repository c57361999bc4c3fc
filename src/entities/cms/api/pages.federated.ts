import { graphql } from '@/shared/api/federated';

export const CmsPageDocument = graphql(`
  query CmsPage($route: String!) @federated {
    cmsPage(route: $route, device: "mobile") {
      id
      name
      route
      showMoreGames
      sections {
        id
        type
        sort
        content
        bannerIds
        qabIds
        categoryIds
        categoryDisplayMethod
        updateInterval
        displayMode
        cardIds
        cardType
        title
        tabIds
        showFavorites
        favoritesPosition
        topWinnersTitle
        topWinnersTable
        customTableNames {
          nowWin
          bestOdds
          topWinners
        }
        faq {
          blockTitle
          buttonText
          mobileLink
          questions {
            id
            questionTitle
            answer
          }
        }
      }
    }
  }
`);

export const CmsCustomPageDocument = graphql(`
  query CmsCustomPage($route: String!) @federated {
    cmsPage(route: $route, device: "mobile-app") {
      id
      name
      route
      showMoreGames
      sections {
        id
        type
        sort
        content
        bannerIds
        qabIds
        categoryIds
        updateInterval
        displayMode
        cardIds
        cardType
        title
        topWinnersTitle
        topWinnersTable
        customTableNames {
          nowWin
          bestOdds
          topWinners
        }
      }
    }
  }
`);
