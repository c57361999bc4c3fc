import { reloadPromoPageBonuses } from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { askAfter, rememberPlayer, serverNow } from '@/shared/session';

/** The player's account has a prize that nobody shows yet: it is one of his bonuses, and may be money. */
export function receivePrize(): void {
  void useProfile.getState().loadProfileInBackground();
  reloadPromoPageBonuses().catch(() => {});
}

/** The prize is on its way, and nobody will tell when it has arrived. */
export function awaitPrize(): void {
  const isSamePlayer = rememberPlayer();
  askAfter(serverNow(), () => {
    if (isSamePlayer()) receivePrize();
  });
}
