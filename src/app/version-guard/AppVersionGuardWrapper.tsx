import { type ReactNode, useEffect, useState } from 'react';
import { onAskAgain } from '@/shared/lib/askAgain';
import { device } from '@/shared/platform/device';
import { errorReporting } from '@/shared/platform/errorReporting';
import { resumeNavigation, useInterruptedNavigation } from '../interruptedNavigation';
import { useFinishedStart } from '../startGuard';
import { ForceUpdatePage } from './ForceUpdatePage';
import { UpdateVersionPage } from './UpdateVersionPage';
import { useAppUpdate } from './useAppUpdate';
import { useOtaUpdate } from './useOtaUpdate';
import { useStandardUpdate } from './useStandardUpdate';
import { isVersionUpToDate } from './versions';

/** Replaces the application while it is outdated or installs a forced script update. */
export function AppVersionGuardWrapper({ children }: { children: ReactNode }) {
  const { appUpdate } = useAppUpdate();
  const isOutdated = useIsOutdated(appUpdate?.minVersion);
  const { isDismissed, isDownloading, dismissUpdate } = useStandardUpdate();
  const forceUpdateInProgress = useOtaUpdate((state) => state.forceUpdateInProgress);

  useEffect(() => {
    const { checkUpdates, checkMissedUpdates } = useOtaUpdate.getState();
    void checkUpdates();
    return onAskAgain(checkMissedUpdates);
  }, []);

  // An update that was skipped may have become mandatory while the site was closed.
  const isMandatory = appUpdate?.forceUpdate === true;
  const isSkipped = isDismissed && !isMandatory;
  const linkToUpdate = (isOutdated && !isSkipped) || isDownloading ? appUpdate?.linkToUpdate : undefined;
  useInterruptedNavigation(!!linkToUpdate);
  useFinishedStart(!!linkToUpdate || forceUpdateInProgress);
  if (linkToUpdate) {
    return (
      <UpdateVersionPage
        linkToUpdate={linkToUpdate}
        dismissable={!isMandatory}
        onDismiss={() => {
          resumeNavigation();
          dismissUpdate();
        }}
      />
    );
  }
  return forceUpdateInProgress ? <ForceUpdatePage /> : children;
}

/** A minimum that cannot be compared is reported and changes nothing. */
function useIsOutdated(minVersion: string | null | undefined): boolean {
  const [isOutdated, setIsOutdated] = useState(false);
  useEffect(() => {
    if (!minVersion) return;
    try {
      setIsOutdated(!isVersionUpToDate(device.version, minVersion));
    } catch (error) {
      errorReporting.captureException(error);
    }
  }, [minVersion]);
  return isOutdated;
}
