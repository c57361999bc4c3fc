import { isPromoPageUserBonus, type PromoItem } from '@/entities/bonus';

type Link = {
  items: readonly PromoItem[];
  campaignId?: string;
  /** Id of one of the player's bonuses. If present, it alone decides. */
  playerBonusId?: string;
};

/** The item that a link to the promo screen names. */
export function resolvePromoDeepLinkItem({ items, campaignId, playerBonusId }: Link): PromoItem | undefined {
  const id = playerBonusId?.trim() ? Number(playerBonusId) : undefined;
  if (Number.isInteger(id)) return items.find((item) => isPromoPageUserBonus(item) && item.id === id);
  return campaignId ? items.find((item) => item.campaignId === campaignId) : undefined;
}
