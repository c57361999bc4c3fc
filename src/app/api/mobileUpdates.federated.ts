import { graphql } from '@/shared/api/federated';

export const GetMobileUpdatesDocument = graphql(`
  query GetMobileUpdates @federated {
    getAppConfig {
      data {
        appUpdates {
          applicationId
          minVersion
          linkToUpdate
          forceUpdate
        }
        otaUpdates {
          nativeVersion
          buildNumber
          forceUpdate
          iosBundle {
            url
          }
          androidBundle {
            url
          }
        }
      }
    }
  }
`);
