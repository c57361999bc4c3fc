import { useLaterQuery } from '@/shared/api';
import { GetMaintenanceStatusDocument } from './api/maintenance.content';

/**
 * What the server has taken out of service. Every reader sees the newest answer of any of them. Until a first answer
 * nothing is under maintenance; after a request that failed, the last answer holds.
 */
export function useMaintenanceStatus() {
  const { data, previousData, loading, refetch } = useLaterQuery(GetMaintenanceStatusDocument, {
    fetchPolicy: 'cache-and-network',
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
