import { graphql } from '@/shared/api/content';

export const QabFragmentDoc = graphql(`
  fragment Qab on Qab {
    image {
      ...Icon
    }
    id
    mobileHref
    text
    href
  }
`);

export const QabsPlacementDocument = graphql(`
  query QabsPlacement {
    qabsPlacement {
      qabsPlacement {
        mainQabs {
          ...Qab
        }
      }
    }
  }
`);

export const QabsByIdDocument = graphql(`
  query QabsById($ids: [String!]!) {
    qabsById(ids: $ids, device: mobile) {
      ...Qab
    }
  }
`);
