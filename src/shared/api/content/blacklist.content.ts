import { graphql } from './index';

export const BlacklistDocument = graphql(`
  query Blacklist {
    blacklist {
      items {
        value
        isIp
      }
    }
  }
`);
