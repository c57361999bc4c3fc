import { fetchFresh } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { ActiveUserBonusesDocument, PromoPageBonusesDocument } from './api/bonus.federated';
import { ACTIVE_USER_BONUS_STATUSES } from './bonusStatus';
import { type ActiveUserBonus, isPromoPageUserBonus, type PromoItem, type UserBonus } from './model';

export type PromoPage = {
  /** Offers and what the player can still use, as the server orders them. */
  combinedBonuses: PromoItem[];
  activeUserBonuses: UserBonus[];
  endedUserBonuses: UserBonus[];
};

type Answer = DocumentType<typeof PromoPageBonusesDocument>;

/** False when the server could not read the list: it answers all the same and says so. */
export const isReadable = ({ promoPageBonuses }: Answer): boolean =>
  !!promoPageBonuses && promoPageBonuses.success !== false;

export function readPromoPage(answer: Answer | undefined): PromoPage {
  const page: PromoPage = { combinedBonuses: [], activeUserBonuses: [], endedUserBonuses: [] };
  for (const item of keepGood<PromoItem>(answer?.promoPageBonuses?.items)) {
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

/** Reads a fresh answer; throws when that failed. */
export function readFreshPromoPage(answer: Answer | undefined): PromoPage {
  if (!answer || !isReadable(answer)) throw new Error('The server could not read the bonuses');
  return readPromoPage(answer);
}

/** Reloads the promo page's bonuses in the background. Components that show them update. */
export const reloadPromoPageBonuses = async (): Promise<PromoPage> =>
  readFreshPromoPage(await fetchFresh(PromoPageBonusesDocument));

/** The same for the running bonuses that the cashier, the profile and the games show. */
export const reloadActiveUserBonuses = async (): Promise<ActiveUserBonus[]> =>
  keepGood((await fetchFresh(ActiveUserBonusesDocument))?.activeUserBonuses?.userBonuses);
