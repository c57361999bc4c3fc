import { graphql } from '@/shared/api/federated';

export const MobileSectionTabsDocument = graphql(`
  query MobileSectionTabs($ids: [Int!]!) @federated {
    sectionTabs(ids: $ids) {
      id
      title
      slug
      iconUrl
      enabled
      categories {
        categoryId
        displayMethod
      }
    }
  }
`);

export const MobileCmsTabCategoriesDocument = graphql(`
  query MobileCmsTabCategories($ids: [String!]) @federated {
    categoriesv2(input: { ids: $ids }) {
      success
      categories {
        id
        slug
        name
        title
      }
    }
  }
`);
