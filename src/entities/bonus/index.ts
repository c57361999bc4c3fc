export { PromoPageBonusesDocument } from './api/bonus.federated';
export {
  ACTIVE_USER_BONUS_STATUSES,
  BonusStatus,
  getStatusColor,
  getStatusLabel,
} from './bonusStatus';
export { type MiniBonusCardData, mapMiniBonusCardData } from './miniBonusCardData';
export {
  type ActiveUserBonus,
  BonusType,
  getActiveBonusId,
  getBonusFallbackName,
  getBonusRawType,
  getPromoItemKey,
  isPromoPageUserBonus,
  type PromoItem,
} from './model';
export { mapPromoPageItem, type PromoPageItem } from './promoPageItem';
export { reloadPromoPageBonuses } from './reloadPromoPageBonuses';
export { getRewardCategory, getRewardText } from './reward';
export { CUSTOM_ELIGIBILITY, getMinDeposit, isBonusEligibleForMethod, isMiniBonusVisible } from './rules';
export { useAvailableBonusCount } from './useAvailableBonusCount';
export { computeWagerPercentage } from './wagering';
