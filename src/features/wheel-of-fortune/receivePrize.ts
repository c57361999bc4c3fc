import { reloadPromoPageBonuses } from '@/entities/bonus';
import { useProfile } from '@/entities/profile';

/** The player's account has a prize that nobody shows yet: it is one of his bonuses, and may be money. */
export function receivePrize(): void {
  void useProfile.getState().loadProfileInBackground();
  reloadPromoPageBonuses().catch(() => {});
}
