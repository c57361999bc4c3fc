import type { DocumentType } from '@/shared/api/federated';
import type { ActiveUserBonusesDocument } from './api/bonus.federated';
import type {
  PromoPageBonusFragmentDoc,
  PromoPageUserBonusFragmentDoc,
  UserBonusContentFragmentDoc,
  UserPromoLabelFragmentDoc,
} from './api/bonusFragments.federated';
import { ACTIVE_USER_BONUS_STATUSES, BonusStatus } from './bonusStatus';

/** A bonus that the player holds, with any status. */
export type UserBonus = DocumentType<typeof PromoPageUserBonusFragmentDoc> & { __typename: 'UserBonus' };
/** An offer, which every visitor may see. */
export type Bonus = DocumentType<typeof PromoPageBonusFragmentDoc> & { __typename: 'Bonus' };
/** One entry of the promo page. */
export type PromoItem = UserBonus | Bonus;

/** A bonus of the player with what the cashier, the profile and the games need to know of it. */
export type ActiveUserBonus = NonNullable<
  NonNullable<DocumentType<typeof ActiveUserBonusesDocument>['activeUserBonuses']>['userBonuses']
>[number];

declare module '@/navigation/routes/routeParams' {
  interface RouteModels {
    bonus: ActiveUserBonus;
  }
}

export type PromoLabel = DocumentType<typeof UserPromoLabelFragmentDoc>;
export type BonusContent = DocumentType<typeof UserBonusContentFragmentDoc>;

/** The types that rules ask for; the server may send others. */
export const BonusType = { MANUAL: 'Manual', WELCOME: 'Welcome', RETENTION: 'Retention' } as const;
export type BonusType = (typeof BonusType)[keyof typeof BonusType];

export const isPromoPageUserBonus = (item: PromoItem): item is UserBonus => item.__typename === 'UserBonus';

/** A player's bonus and an offer can have the same id. */
export const getPromoItemKey = (item: PromoItem): string =>
  `${isPromoPageUserBonus(item) ? 'user' : 'promo'}-${item.id}`;

export const getBonusRawType = (item: PromoItem): string | null =>
  (isPromoPageUserBonus(item) ? item.bonusType : item.type) ?? null;

export const getBonusFallbackName = (item: PromoItem): string =>
  (isPromoPageUserBonus(item) ? item.bonusName : item.name) ?? '';

/** The offer behind the first bonus that runs or has succeeded. @public */
export const getActiveBonusId = (items: readonly PromoItem[]): number | undefined =>
  items.filter(isPromoPageUserBonus).find(({ status }) => isShownOnMiniCard(status))?.bonusId ?? undefined;

/** Small cards show running and successful bonuses, never lost ones. */
export const isShownOnMiniCard = (status: UserBonus['status']): boolean =>
  status === BonusStatus.SUCCESS || ACTIVE_USER_BONUS_STATUSES.has(status);
