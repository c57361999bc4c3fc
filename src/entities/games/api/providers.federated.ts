import { graphql } from '@/shared/api/federated';

export const ProviderV2FragmentDoc = graphql(`
  fragment ProviderV2 on ProviderV2 {
    id
    provider
    bigLogo {
      ...MediaV2
    }
  }
`);

export const ProviderRankingDocument = graphql(`
  query ProviderRanking @federated {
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
