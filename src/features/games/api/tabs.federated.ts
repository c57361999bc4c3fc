import { graphql } from '@/shared/api/federated';

export const TabCategoryV2FragmentDoc = graphql(`
  fragment TabCategoryV2 on TabCategoryV2 {
    displayMethod
    categoryName
    categorySlug
  }
`);

export const TabV2FragmentDoc = graphql(`
  fragment TabV2 on TabV2 {
    name
    slug
    icon
    categories {
      ...TabCategoryV2
    }
  }
`);

export const TabsDocument = graphql(`
  query Tabs @federated {
    tabsv2 {
      tabs {
        ...TabV2
      }
    }
  }
`);
