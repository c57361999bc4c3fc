import { graphql } from '@/shared/api/federated';

export const ConnectAppsflyerDocument = graphql(`
  mutation ConnectAppsflyer($input: ConnectAppsflyerInput!) @federated {
    connectAppsflyer(input: $input) {
      success
      message
    }
  }
`);

export const ConnectFirebaseDocument = graphql(`
  mutation ConnectFirebase($input: ConnectFirebaseInput!) @federated {
    connectFirebase(input: $input) {
      success
      message
    }
  }
`);
