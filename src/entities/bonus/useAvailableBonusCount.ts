import { useEffect } from 'react';
import { useAppActive } from '@/shared/lib/useAppActive';
import { BonusStatus } from './bonusStatus';
import { usePromoPageQuery } from './usePromoPageQuery';

/**
 * How many bonuses wait for the player: those offered to him, or to every visitor while nobody is signed in. Null for
 * none. Asks anew when he signs in or out and when he comes back to the application.
 */
export function useAvailableBonusCount(isAuth: boolean): number | null {
  const { data, refetch } = usePromoPageQuery();
  const isActive = useAppActive();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another player is a reason to ask
  useEffect(() => {
    // The last answer holds when there is no new one.
    if (isActive) refetch().catch(() => {});
  }, [isActive, isAuth, refetch]);

  const items = data?.promoPageBonuses?.items ?? [];
  const available = items.filter((item) =>
    item?.__typename === 'UserBonus' ? isAuth && item.status === BonusStatus.AVAILABLE : item && !isAuth,
  );
  return available.length || null;
}
