import { t } from '@/shared/i18n';
import { formatMoney } from '@/shared/lib/money';
import {
  BonusType,
  getBonusFallbackName,
  getBonusRawType,
  isPromoPageUserBonus,
  type PromoItem,
} from './model';

/** What a bonus gives, which decides how its reward is put into words. */
export const RewardCategory = {
  freespin: 'Freespin',
  deposit: 'Deposit',
  noDeposit: 'NoDeposit',
  cashback: 'Cashback',
  manual: 'Manual',
} as const;
export type RewardCategory = (typeof RewardCategory)[keyof typeof RewardCategory];

export const FreespinsCalculation = {
  fixed: 'fixed',
  /** The more the player deposits, the more spins he gets, by levels. */
  depositBased: 'depositBased',
} as const;

export function getRewardCategory(item: PromoItem): RewardCategory | null {
  const type = getBonusRawType(item);
  switch (type) {
    case RewardCategory.freespin:
    case RewardCategory.cashback:
    case RewardCategory.manual:
      return type;
    case BonusType.WELCOME:
    case BonusType.RETENTION: {
      const spins = item.casinoSettings?.freespinSettings;
      if (spins?.freespinsCount || spins?.freespinsCalculation === FreespinsCalculation.depositBased) {
        return RewardCategory.freespin;
      }
      return item.bonusPercentage && item.maxBonusAmount ? RewardCategory.deposit : RewardCategory.noDeposit;
    }
    default:
      return null;
  }
}

/** The reward in one line: "100% up to KES 500", "50 FS". Components pass their `t`. @public */
export function getRewardText(item: PromoItem, currency: string, translate: typeof t = t): string {
  const name = getBonusFallbackName(item);
  switch (getRewardCategory(item)) {
    case RewardCategory.freespin: {
      const { freespinsCalculation, freespinsCount, depositBasedLevels } =
        item.casinoSettings?.freespinSettings ?? {};
      if (freespinsCalculation !== FreespinsCalculation.depositBased) {
        return translate('promo:reward.fs', { count: freespinsCount ?? 0 });
      }
      const counts = (depositBasedLevels ?? []).map((level) => level?.freespinsCount ?? 0);
      return translate('promo:reward.upToFs', { count: Math.max(0, ...counts) });
    }
    case RewardCategory.deposit:
      return translate('promo:reward.depositBonus', {
        percentage: item.bonusPercentage ?? 0,
        amount: formatMoney(item.maxBonusAmount ?? 0, currency),
      });
    case RewardCategory.noDeposit:
      return item.bonusAmount ? formatMoney(item.bonusAmount, currency) : name;
    case RewardCategory.cashback: {
      const percentage = isPromoPageUserBonus(item) && item.cashbackPercentage;
      return percentage ? translate('promo:reward.cashback', { percentage }) : name;
    }
    case RewardCategory.manual:
      return item.miniBonusName || name;
    default:
      return name;
  }
}
