import { graphql } from '@/shared/api/content';

export const GameCategoryFragmentDoc = graphql(`
  fragment GameCategory on Category {
    id
    slug
    name
    icon {
      ...Icon
    }
  }
`);

export const CategoriesByIdDocument = graphql(`
  query CategoriesById($ids: [String!]!) {
    categoriesById(ids: $ids) {
      ...GameCategory
    }
  }
`);
