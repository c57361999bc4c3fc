import { useState } from 'react';
import { getBonusFallbackName, isPromoPageUserBonus, type PromoItem, type UserBonus } from '@/entities/bonus';
import { sendAppMetricaOpenPromoCardEvent } from '@/shared/analytics';

/**
 * The item whose details are open. A bonus of the player follows the screen's list: the details show its newest
 * state, and close when it is no longer active.
 */
export function usePromoDetails(activeUserBonuses: readonly UserBonus[]) {
  const [opened, setOpened] = useState<PromoItem>();
  const item =
    opened && isPromoPageUserBonus(opened) ? activeUserBonuses.find(({ id }) => id === opened.id) : opened;
  // Closed for good: it must not open again if the bonus comes back.
  if (opened && !item) setOpened(undefined);

  return {
    item,
    show: setOpened,
    /** Called when a card is pressed. */
    open(pressed: PromoItem) {
      sendAppMetricaOpenPromoCardEvent(getBonusFallbackName(pressed));
      setOpened(pressed);
    },
    close: () => setOpened(undefined),
  };
}
