import { useState } from 'react';
import { getBonusFallbackName, isPromoPageUserBonus, type PromoItem, type UserBonus } from '@/entities/bonus';
import { sendAppMetricaOpenPromoCardEvent } from '@/shared/analytics';

/**
 * The item whose details are open on a screen. A bonus of the player follows the screen's list: the details show it as
 * the server has it now, and close when it no longer runs.
 */
export function usePromoDetails(activeUserBonuses: readonly UserBonus[]) {
  const [opened, setOpened] = useState<PromoItem>();
  const item =
    opened && isPromoPageUserBonus(opened) ? activeUserBonuses.find(({ id }) => id === opened.id) : opened;
  // Gone for good: it must not open again should the bonus come back.
  if (opened && !item) setOpened(undefined);

  return {
    item,
    show: setOpened,
    /** For a press on a card. */
    open(pressed: PromoItem) {
      sendAppMetricaOpenPromoCardEvent(getBonusFallbackName(pressed));
      setOpened(pressed);
    },
    close: () => setOpened(undefined),
  };
}
