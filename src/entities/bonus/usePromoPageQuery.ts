import { useLaterQuery } from '@/shared/api';
import { PromoPageBonusesDocument } from './api/bonus.federated';

/** The promo page's list: at once as it was read last, and then, unless told otherwise, as the server has it now. */
export const usePromoPageQuery = (fetchPolicy: 'cache-and-network' | 'cache-first' = 'cache-and-network') =>
  useLaterQuery(PromoPageBonusesDocument, {
    fetchPolicy,
    // By default a refetch overwrites the cached list even with a failed answer.
    refetchWritePolicy: 'merge',
  });
