import { useEffect } from 'react';
import { useDeviceId } from '@/entities/device';
import { clearLegacyGameCaches, clearLegacyProviderCaches } from '@/entities/games';
import { followKeptDeposits } from '@/features/cashier';
import { clearLegacyHomeCaches } from '@/features/home';
import { errorReporting } from '@/shared/platform/errorReporting';
import { lifecycle } from '@/shared/platform/lifecycle';
import { storage } from '@/shared/platform/storage';
import { startOutsideServices } from './outside-services';
import { setUpPush } from './push';

const report = (failure: unknown) => errorReporting.captureException(failure);

function purgeRetiredCaches() {
  clearLegacyGameCaches();
  clearLegacyProviderCaches();
  clearLegacyHomeCaches();
}

/** The cashier's module loads only for players with stored deposits; most starts have none. */
const takeUpDeposits = () => void (storage.getString('followedDeposits') && followKeptDeposits());

/**
 * Jobs that can wait for the first frame. Each runs in an idle moment, in this order, or when its time is up.
 * Unmounting the root cancels those that have not run.
 */
export function useStartUpJobs(): void {
  useEffect(() => {
    // These libraries load inside their job, not at start.
    const ends = [
      lifecycle.whenIdle(purgeRetiredCaches, 2_000),
      lifecycle.whenIdle(() => void startOutsideServices().catch(report), 2_000),
      lifecycle.whenIdle(() => void ends.push(setUpPush()), 1_000),
      lifecycle.whenIdle(() => void useDeviceId.getState().registerDevice(), 1_500),
      lifecycle.whenIdle(takeUpDeposits, 2_000),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
