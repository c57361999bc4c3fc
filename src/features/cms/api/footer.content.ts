import { graphql } from '@/shared/api/content';

export const GetAppFooterDocument = graphql(`
  query getAppFooter {
    footer {
      appFooter
    }
  }
`);
