import { graphql } from '@/shared/api/content';

export const GetMaintenanceStatusDocument = graphql(`
  query GetMaintenanceStatus {
    maintenanceStatus {
      maintenanceStatus {
        siteDisabled
        depositDisabled
        withdrawalDisabled
      }
    }
  }
`);
