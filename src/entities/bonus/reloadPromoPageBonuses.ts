import { apolloClient } from '@/shared/api';
import { PromoPageBonusesDocument } from './api/bonus.federated';

/** Asks the server for the promo page's bonuses anew; who shows them gets them from the client's cache. */
export async function reloadPromoPageBonuses(): Promise<void> {
  await apolloClient.query({
    query: PromoPageBonusesDocument,
    fetchPolicy: 'network-only',
    // Never the answer to a request that left before the player signed in or out.
    context: { queryDeduplication: false },
  });
}
