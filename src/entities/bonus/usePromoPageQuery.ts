import { useQuery } from '@apollo/client/react';
import { PromoPageBonusesDocument } from './api/bonus.federated';

/** The promo page's list: at once as it was read last, and then as the server has it now. */
export const usePromoPageQuery = () =>
  useQuery(PromoPageBonusesDocument, {
    fetchPolicy: 'cache-and-network',
    // By itself a refetch replaces what is held, by a failed answer too.
    refetchWritePolicy: 'merge',
  });
