import { useEffect } from 'react';
import { getCurrentKycDuplicate } from '@/entities/kyc-duplicate';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { useRetentionModal } from './useRetentionModal';

const getRootRoutes = (): string[] => rootNavigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

/** Shows the scheduled pop-up when its flow's stack has closed, in whatever way the player has left it. */
export function useLeavingWatch(): void {
  useEffect(() => {
    let routes = getRootRoutes();
    return rootNavigationRef.addListener('state', () => {
      const previousRoutes = routes;
      routes = getRootRoutes();
      const { activePreset, getScheduledWatchRoute, clearScheduled, hide, show } =
        useRetentionModal.getState();
      // A link can lead back into the flow while the pop-up still invites to it.
      if (activePreset && routes.includes(activePreset.watchRoute)) hide();
      const watched = getScheduledWatchRoute();
      if (!watched || !previousRoutes.includes(watched) || routes.includes(watched)) return;
      // The deposit also closes when the server ends the session.
      const cannotReturn = watched === MainStackRoutes.Deposit && !useAuth.getState().isAuth;
      if (cannotReturn || getCurrentKycDuplicate().isDuplicate) clearScheduled();
      else show();
    });
  }, []);
}
