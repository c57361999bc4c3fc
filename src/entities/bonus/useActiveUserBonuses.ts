import { useQuery } from '@apollo/client/react';
import { keepGood } from '@/shared/lib/keepGood';
import { ActiveUserBonusesDocument } from './api/bonus.federated';
import { BonusStatus } from './bonusStatus';
import { useHomeBonuses } from './useHomeBonuses';

type Options = {
  /** Whether somebody is signed in: only players have bonuses. */
  enabled: boolean;
};

/** The player's running bonuses with what deposits and games need to know of them. */
export function useActiveUserBonuses({ enabled }: Options) {
  const { data, loading, error, refetch } = useQuery(ActiveUserBonusesDocument, {
    fetchPolicy: 'cache-and-network',
    skip: !enabled,
  });
  return {
    activeBonuses: enabled ? keepGood(data?.activeUserBonuses?.userBonuses) : [],
    loading: enabled && loading && !data,
    error: enabled ? error : undefined,
    refetch,
  };
}

/** Whether to show placeholders while they load: only for players who had such a bonus the last time. */
export const useExpectsBonus = (status: BonusStatus): boolean =>
  useHomeBonuses().activeUserBonuses.some((bonus) => bonus.status === status);

/** The bonuses that wait for a deposit. */
export function usePendingUserBonuses(options: Options) {
  const { activeBonuses, ...load } = useActiveUserBonuses(options);
  const pendingBonuses = activeBonuses.filter(({ status }) => status === BonusStatus.PENDING);
  return { pendingBonuses, ...load };
}
