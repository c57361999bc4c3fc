import type { ActiveUserBonus } from '@/entities/bonus';
import { serverNow } from '@/shared/session';

export const DepositBonusChoice = { Bonus: 'BONUS', WithoutBonus: 'WITHOUT_BONUS' } as const;
export type DepositBonusChoice = (typeof DepositBonusChoice)[keyof typeof DepositBonusChoice];

const MINUTE_MS = 60_000;

type Dates = Pick<ActiveUserBonus, 'expiredAt' | 'acceptedAt' | 'minutesToDeposit'>;

/** By when the player has to deposit for the bonus, in milliseconds since the epoch; nothing without such a time. */
export function getDepositDeadline({ expiredAt, acceptedAt, minutesToDeposit }: Dates): number | undefined {
  const times = [Date.parse(expiredAt ?? '')];
  if (minutesToDeposit) times.push(Date.parse(acceptedAt ?? '') + minutesToDeposit * MINUTE_MS);
  const known = times.filter(Number.isFinite);
  return known.length > 0 ? Math.min(...known) : undefined;
}

/** Which of two instances a deposit should use: the one that ends first. One that has ended is the last choice. */
function rank(bonus: Dates, now: number): number {
  const deadline = getDepositDeadline(bonus);
  if (deadline === undefined) return Number.MAX_VALUE;
  return deadline > now ? deadline : Number.POSITIVE_INFINITY;
}

/** A player can hold one bonus several times: each is offered once, where it first stands in the list. */
export function collapseBonusInstances<Bonus extends Dates & Pick<ActiveUserBonus, 'bonusId'>>(
  bonuses: readonly Bonus[],
): Bonus[] {
  const now = serverNow();
  const offered = new Map<unknown, Bonus>();
  for (const bonus of bonuses) {
    const key = bonus.bonusId ?? bonus;
    const held = offered.get(key);
    if (!held || rank(bonus, now) < rank(held, now)) offered.set(key, bonus);
  }
  return [...offered.values()];
}

/** What the deposit says of bonuses; nothing when the player had none to choose from. */
export function getDepositBonusChoice(
  eligibleBonuses: readonly unknown[],
  campaignId: string | undefined,
): DepositBonusChoice | undefined {
  if (eligibleBonuses.length === 0) return undefined;
  return campaignId ? DepositBonusChoice.Bonus : DepositBonusChoice.WithoutBonus;
}
