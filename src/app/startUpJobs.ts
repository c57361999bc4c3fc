import { useEffect } from 'react';
import { useDeviceId } from '@/entities/device';
import { clearLegacyGameCaches, clearLegacyProviderCaches } from '@/entities/games';
import { clearLegacyHomeCaches } from '@/features/home';
import { errorReporting } from '@/shared/platform/errorReporting';
import { lifecycle } from '@/shared/platform/lifecycle';
import { startOutsideServices } from './outside-services';
import { setUpPush } from './push';

const report = (failure: unknown) => errorReporting.captureException(failure);

function purgeRetiredCaches() {
  clearLegacyGameCaches();
  clearLegacyProviderCaches();
  clearLegacyHomeCaches();
}

/**
 * What a start does once the first frame stands, in this order, each job in an idle moment and at the latest after its
 * time. Jobs that have not run when the root goes away never run.
 */
export function useStartUpJobs(): void {
  useEffect(() => {
    // The outside services' libraries load when their job first names them, not before.
    const ends = [
      lifecycle.whenIdle(purgeRetiredCaches, 2_000),
      lifecycle.whenIdle(() => void startOutsideServices().catch(report), 2_000),
      lifecycle.whenIdle(() => void ends.push(setUpPush()), 1_000),
      lifecycle.whenIdle(() => void useDeviceId.getState().registerDevice(), 1_500),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
