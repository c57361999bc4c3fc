import { useEffect } from 'react';
import { getCurrentKycDuplicate } from '@/entities/kyc-duplicate';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { useRetentionModal } from './useRetentionModal';

const getRootRoutes = (): string[] => rootNavigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

/** Shows the scheduled pop-up when its flow's stack has gone, however the player has left it. */
export function useLeavingWatch(): void {
  useEffect(() => {
    let routes = getRootRoutes();
    return rootNavigationRef.addListener('state', () => {
      const previousRoutes = routes;
      routes = getRootRoutes();
      const { getScheduledWatchRoute, clearScheduled, show } = useRetentionModal.getState();
      const watched = getScheduledWatchRoute();
      if (!watched || !previousRoutes.includes(watched) || routes.includes(watched)) return;
      // A session that the server has ended closes the deposit too.
      const cannotReturn = watched === MainStackRoutes.Deposit && !useAuth.getState().isAuth;
      if (cannotReturn || getCurrentKycDuplicate().isDuplicate) clearScheduled();
      else show();
    });
  }, []);
}
