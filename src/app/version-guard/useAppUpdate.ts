import { useLaterQuery } from '@/shared/api';
import { device } from '@/shared/platform/device';
import { GetMobileUpdatesDocument } from '../api/mobileUpdates.federated';
import { selectAppUpdate } from './versions';

/** The store update that the server names for this application. */
export function useAppUpdate() {
  const { data, previousData, loading, error, refetch } = useLaterQuery(GetMobileUpdatesDocument, {
    fetchPolicy: 'no-cache',
    // An update of the package counts even if the script updates are missing.
    errorPolicy: 'all',
  });
  const appUpdate = selectAppUpdate(
    (data ?? previousData)?.getAppConfig?.data?.appUpdates,
    device.applicationId,
  );
  return { appUpdate, loading, error, refetch };
}
