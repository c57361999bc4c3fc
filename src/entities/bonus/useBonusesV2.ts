import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/federated';
import { PromoPageBonusesDocument } from './api/bonus.federated';
import { ACTIVE_USER_BONUS_STATUSES } from './bonusStatus';
import { isPromoPageUserBonus, type PromoItem, type UserBonus, withoutHoles } from './model';
import { reloadPromoPageBonuses } from './reloadPromoPageBonuses';
import { usePromoPageQuery } from './usePromoPageQuery';

type PromoPage = {
  /** Offers and what the player can still use, as the server orders them. */
  combinedBonuses: PromoItem[];
  activeUserBonuses: UserBonus[];
  endedUserBonuses: UserBonus[];
};

type Answer = DocumentType<typeof PromoPageBonusesDocument>;

function splitBonuses(items: readonly PromoItem[]): PromoPage {
  const page: PromoPage = { combinedBonuses: [], activeUserBonuses: [], endedUserBonuses: [] };
  for (const item of items) {
    if (!isPromoPageUserBonus(item)) {
      page.combinedBonuses.push(item);
    } else if (ACTIVE_USER_BONUS_STATUSES.has(item.status)) {
      page.combinedBonuses.push(item);
      page.activeUserBonuses.push(item);
    } else {
      page.endedUserBonuses.push(item);
    }
  }
  return page;
}

const entriesOf = (answer: Answer | undefined): PromoItem[] => withoutHoles(answer?.promoPageBonuses?.items);

/** The server answers without an error when it could not read the list. */
const hasFailed = ({ promoPageBonuses }: Answer): boolean =>
  !promoPageBonuses || promoPageBonuses.success === false;

const failure = () => new Error('The server could not read the bonuses');

/** The promo page's offers and the player's bonuses. What has been read stays through later loads, failed ones too. */
export function useBonusesV2() {
  const { data, loading, error, refetch } = usePromoPageQuery();
  const isLoaded = !!data && (!hasFailed(data) || !!data.promoPageBonuses?.items);

  return {
    ...splitBonuses(entriesOf(data)),
    isLoaded,
    /** The first list is on its way. */
    loading: loading && !isLoaded,
    error: error ?? (data && hasFailed(data) ? failure() : undefined),
    async refetch(): Promise<PromoPage> {
      const answer = await refetch();
      if (!answer.data || hasFailed(answer.data)) throw failure();
      return splitBonuses(entriesOf(answer.data));
    },
  };
}

/** The player's running bonuses as far as somebody has read them; it never asks the server by itself. */
export function useCachedActiveUserBonuses() {
  const { data } = useQuery(PromoPageBonusesDocument, { fetchPolicy: 'cache-only' });
  return {
    activeUserBonuses: splitBonuses(entriesOf(data)).activeUserBonuses,
    refetch: reloadPromoPageBonuses,
  };
}
