import type { t } from '@/shared/i18n';
import { getStatusColor, getStatusLabel } from './bonusStatus';
import { isPromoPageUserBonus, isShownOnMiniCard, type PromoItem, type PromoLabel } from './model';

export type MiniBonusCardData = {
  rewardText: string;
  iconUrl?: string;
  statusLabel: string;
  statusColor: string;
  showStatus: boolean;
  expiresAt?: string;
  hideTimer?: boolean;
  firstLabel?: PromoLabel;
};

/** What a small card shows. Components pass their `t`, as for `getStatusLabel`. */
export function mapMiniBonusCardData(
  item: PromoItem,
  rewardText: string,
  translate?: typeof t,
): MiniBonusCardData {
  const held = isPromoPageUserBonus(item) ? item : undefined;
  return {
    rewardText,
    iconUrl: item.icon?.url ?? undefined,
    statusLabel: getStatusLabel(held?.status, translate),
    statusColor: getStatusColor(held?.status),
    showStatus: isShownOnMiniCard(held?.status),
    expiresAt: held?.expiredAt ?? undefined,
    hideTimer: held?.hideTimer ?? undefined,
    firstLabel: item.labels?.[0] ?? undefined,
  };
}
