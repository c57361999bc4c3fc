import { useEffect } from 'react';
import { useAppActive } from '@/shared/lib/useAppActive';
import { BonusStatus } from './bonusStatus';
import { usePromoPageQuery } from './usePromoPageQuery';

/**
 * How many bonuses are available to the player, or to every visitor while nobody is signed in; null for none.
 * Refetched when he signs in or out and when he comes back to the application.
 */
export function useAvailableBonusCount(isAuth: boolean): number | null {
  const { data, refetch } = usePromoPageQuery();
  const isActive = useAppActive();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another player is a reason to ask
  useEffect(() => {
    // If the refetch fails, the last answer stays.
    if (isActive) refetch().catch(() => {});
  }, [isActive, isAuth, refetch]);

  const items = data?.promoPageBonuses?.items ?? [];
  const available = items.filter((item) =>
    item?.__typename === 'UserBonus' ? isAuth && item.status === BonusStatus.AVAILABLE : item && !isAuth,
  );
  return available.length || null;
}
