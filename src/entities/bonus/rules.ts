import { BonusStatus, type StatusText } from './bonusStatus';
import { type ActiveUserBonus, isPromoPageUserBonus, type PromoItem } from './model';
import { FreespinsCalculation } from './reward';

/** The bonus qualifies only with the payment methods that it lists. */
export const CUSTOM_ELIGIBILITY = 'custom';

type Levels = readonly ({ depositAmountFrom?: number | null } | null)[] | null | undefined;

/** Levels count in minor units. The server puts the one to begin with first. */
function firstAmount(levels: Levels): number | undefined {
  const amount = levels?.find((level) => level?.depositAmountFrom != null)?.depositAmountFrom;
  return amount == null ? undefined : amount / 100;
}

/** The least deposit with which the bonus is given, in major units; 0 when it asks for none. */
export function getMinDeposit(
  bonus: Pick<ActiveUserBonus | PromoItem, 'depositBasedBonusLevels' | 'minDeposit' | 'casinoSettings'>,
): number {
  const byLevel = firstAmount(bonus.depositBasedBonusLevels);
  if (byLevel !== undefined) return byLevel;
  if (bonus.minDeposit) return bonus.minDeposit;

  const spins = bonus.casinoSettings?.freespinSettings;
  switch (spins?.freespinsCalculation) {
    case FreespinsCalculation.fixed:
      return (spins.minDeposit ?? 0) / 100;
    case FreespinsCalculation.depositBased:
      return firstAmount(spins.depositBasedLevels) ?? 0;
    default:
      return 0;
  }
}

/** Whether a deposit by this payment method can carry the bonus. */
export function isBonusEligibleForMethod(
  bonus: Pick<ActiveUserBonus, 'paymentMethodEligibility' | 'eligiblePaymentMethods'>,
  method: { backofficeId?: string | null } | null | undefined,
): boolean {
  if (!method) return false;
  if (bonus.paymentMethodEligibility !== CUSTOM_ELIGIBILITY) return true;
  return !!method.backofficeId && !!bonus.eligiblePaymentMethods?.includes(method.backofficeId);
}

const HIDDEN_IN_MINI_BONUSES: ReadonlySet<StatusText> = new Set([
  BonusStatus.SUCCESS,
  BonusStatus.FAILED,
  BonusStatus.EXPIRED_BY_AVAILABLE,
  BonusStatus.EXPIRED_BY_DEPOSIT,
  BonusStatus.EXPIRED_BY_WAGERING,
  BonusStatus.CANCELLED_BY_PLAYER,
  BonusStatus.CANCELLED_BY_OPERATOR,
  BonusStatus.REJECTED_BY_PROVIDER,
]);

/** Whether the home's strip of small cards shows the item. An offer from before the setting existed lacks it. */
export function isMiniBonusVisible(item: PromoItem): boolean {
  if (isPromoPageUserBonus(item)) {
    return item.displayInMiniBonuses === true && !HIDDEN_IN_MINI_BONUSES.has(item.status);
  }
  return item.displayInMiniBonuses === undefined || !!item.displayInMiniBonuses;
}

export const shouldShowPromoTimer = (
  expiresAt: string | null | undefined,
  hideTimer: boolean | null | undefined,
): boolean => !!expiresAt && !hideTimer;
