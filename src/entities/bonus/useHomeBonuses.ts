import { useEffect } from 'react';
import { createStoredCopy } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { createPlayerStore } from '@/shared/session';
import type { PromoItem, UserBonus } from './model';
import { useBonusesV2 } from './useBonusesV2';

type HomeBonusLists = { combinedBonuses: PromoItem[]; activeUserBonuses: UserBonus[] };

const copy = createStoredCopy({
  keys: { data: 'homeV2.federated.v4', time: 'homeV2.federated.v4.timestamp' },
  read: ({ combinedBonuses, activeUserBonuses }: HomeBonusLists): HomeBonusLists => ({
    combinedBonuses: keepGood(combinedBonuses),
    activeUserBonuses: keepGood(activeUserBonuses),
  }),
});

/** What the strips showed last, also in an earlier run of the application. It goes with the player. */
const useHomeV2Store = createPlayerStore<{ last?: HomeBonusLists }>(() => ({}));
useHomeV2Store.setState({ last: copy.read()?.data });

/** The bonuses for the strips of a page: until the server has answered, those of the last time. */
export function useHomeBonuses() {
  // The tab bar keeps the same list up to date.
  const { isLoaded, combinedBonuses, activeUserBonuses, loading } = useBonusesV2('cache-first');
  useEffect(() => {
    if (!isLoaded) return;
    const last = { combinedBonuses, activeUserBonuses };
    useHomeV2Store.setState({ last });
    copy.write(last, Date.now());
  }, [isLoaded, combinedBonuses, activeUserBonuses]);
  const last = useHomeV2Store((state) => (isLoaded ? undefined : state.last));
  return last ? { ...last, loading: false } : { combinedBonuses, activeUserBonuses, loading };
}
