import { useQuery } from '@apollo/client/react';
import { PromoPageBonusesDocument } from './api/bonus.federated';
import { isReadable, readFreshPromoPage, readPromoPage, reloadPromoPageBonuses } from './promoPage';
import { usePromoPageQuery } from './usePromoPageQuery';

/** The promo page's offers and the player's bonuses. What has been read stays through later loads, failed ones too. */
export function useBonusesV2(fetchPolicy?: Parameters<typeof usePromoPageQuery>[0]) {
  const { data, loading, error, refetch } = usePromoPageQuery(fetchPolicy);
  const hasFailed = !!error || (!!data && !isReadable(data));
  const isLoaded = !!data && (isReadable(data) || !!data.promoPageBonuses?.items);
  return {
    ...readPromoPage(data),
    isLoaded,
    /** The first list is on its way. */
    loading: loading && !isLoaded,
    /** The last load has failed; an earlier list may be there all the same. */
    error: hasFailed,
    refetch: async () => readFreshPromoPage((await refetch()).data),
  };
}

/** The player's running bonuses in the cache; never sends a request. */
export function useCachedActiveUserBonuses() {
  const { data } = useQuery(PromoPageBonusesDocument, { fetchPolicy: 'cache-only' });
  return { activeUserBonuses: readPromoPage(data).activeUserBonuses, refetch: reloadPromoPageBonuses };
}
