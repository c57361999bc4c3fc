export {
  ApplyBonusDocument,
  CancelBonusByPlayerDocument,
  PromoPageBonusesDocument,
} from './api/bonus.federated';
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
  type UserBonus,
} from './model';
export { type PromoPage, reloadActiveUserBonuses, reloadPromoPageBonuses } from './promoPage';
export { mapPromoPageItem, type PromoPageItem } from './promoPageItem';
export { getRewardCategory, getRewardText } from './reward';
export { CUSTOM_ELIGIBILITY, getMinDeposit, isBonusEligibleForMethod, isMiniBonusVisible } from './rules';
export { BonusCardGlow } from './ui/BonusCardGlow';
export { DepositBonusInfo } from './ui/DepositBonusInfo';
export { MiniBonusCard } from './ui/MiniBonusCard';
export { PromoCard } from './ui/PromoCard';
export { PromoCardBackgroundImage } from './ui/PromoCardBackgroundImage';
export { LoadingPromoSkeleton, MiniBonusesListSkeleton, PromoCardSkeleton } from './ui/skeletons';
export { WagerProgressSection } from './ui/WagerProgressSection';
export { useActiveUserBonuses, useExpectsBonus, usePendingUserBonuses } from './useActiveUserBonuses';
export { useAvailableBonusCount } from './useAvailableBonusCount';
export { useAwaitingFreespinsPolling } from './useAwaitingFreespinsPolling';
export { useBonusesV2, useCachedActiveUserBonuses } from './useBonusesV2';
export { useGamePlayableFunds } from './useGamePlayableFunds';
export { useHomeBonuses } from './useHomeBonuses';
export { useWatchBonusRejection } from './useWatchBonusRejection';
export { computeWagerPercentage, formatWagerAmount } from './wagering';
