import { useLaterQuery } from '@/shared/api';
import { PromoPageBonusesDocument } from './api/bonus.federated';

/** The promo page's list: the cached one at once, then a fresh one unless told otherwise. */
export const usePromoPageQuery = (fetchPolicy: 'cache-and-network' | 'cache-first' = 'cache-and-network') =>
  useLaterQuery(PromoPageBonusesDocument, {
    fetchPolicy,
    // By default a refetch overwrites the cached list even with a failed answer.
    refetchWritePolicy: 'merge',
  });
