import { graphql } from '@/shared/api/content';

export const CardFragmentDoc = graphql(`
  fragment Card on Card {
    id
    cardType
    cardTitle
    text
    backgroundColor
    labelText
    labelColor
    labelTextColor
    cardLink
    image {
      ...Icon
    }
  }
`);

export const CardsByIdDocument = graphql(`
  query CardsById($ids: [String!]!) {
    cardsById(ids: $ids, device: mobile) {
      ...Card
    }
  }
`);
