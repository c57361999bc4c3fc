import { useLaterQuery } from '@/shared/api';
import { GetMaintenanceStatusDocument } from './api/maintenance.content';

/**
 * What the server has put under maintenance. All readers share the newest answer. Before the first answer nothing is
 * under maintenance; after a failed request the last answer counts.
 */
export function useMaintenanceStatus() {
  const { data, previousData, loading, refetch } = useLaterQuery(GetMaintenanceStatusDocument, {
    fetchPolicy: 'cache-and-network',
    // Each of the three counts without the others.
    errorPolicy: 'all',
  });
  const status = (data ?? previousData)?.maintenanceStatus?.maintenanceStatus;
  return {
    loading,
    siteDisabled: status?.siteDisabled === true,
    depositDisabled: status?.depositDisabled === true,
    withdrawalDisabled: status?.withdrawalDisabled === true,
    refetch,
  };
}
