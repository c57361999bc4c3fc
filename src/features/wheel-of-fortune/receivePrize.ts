import { reloadPromoPageBonuses } from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { askAfter, rememberPlayer, serverNow } from '@/shared/session';

/** The player has received a prize that is not on screen yet: reload his bonuses and balance. */
export function receivePrize(): void {
  void useProfile.getState().loadProfileInBackground();
  reloadPromoPageBonuses().catch(() => {});
}

/** The prize is being credited, and nothing reports when it has arrived. */
export function awaitPrize(): void {
  const isSamePlayer = rememberPlayer();
  askAfter(serverNow(), () => {
    if (isSamePlayer()) receivePrize();
  });
}
