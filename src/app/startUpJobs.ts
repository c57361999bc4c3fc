import { useEffect } from 'react';
import { useDeviceId } from '@/entities/device';
import { clearLegacyGameCaches, clearLegacyProviderCaches } from '@/entities/games';
import { clearLegacyHomeCaches } from '@/features/home';
import { lifecycle } from '@/shared/platform/lifecycle';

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
  useEffect(() => lifecycle.whenIdle(purgeRetiredCaches, 2_000), []);

  const registerDevice = useDeviceId((state) => state.registerDevice);
  useEffect(() => lifecycle.whenIdle(registerDevice, 1_500), [registerDevice]);
}
