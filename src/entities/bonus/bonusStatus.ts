import { type TextKey, t } from '@/shared/i18n';
import { lookUp } from '@/shared/lib/lookUp';
import { COLORS } from '@/shared/ui';

/** Status of a player's bonus. The server may send other texts; they count as ended. */
export const BonusStatus = {
  SUCCESS: 'SUCCESS',
  /** Bonus money is being wagered. */
  ACTIVE: 'ACTIVE',
  /** Free spins wait to be played. The server writes this one with a space. */
  ACTIVE_FS: 'ACTIVE FS',
  /** Free spins wait to be granted. */
  AWAITING_FS: 'AWAITING_FS',
  /** Accepted, waiting for the deposit that it asks for. */
  PENDING: 'PENDING',
  /** Offered to this player and not yet accepted. */
  AVAILABLE: 'AVAILABLE',
  FAILED: 'FAILED',
  EXPIRED: 'EXPIRED',
  EXPIRED_BY_AVAILABLE: 'EXPIRED_BY_AVAILABLE',
  EXPIRED_BY_DEPOSIT: 'EXPIRED_BY_DEPOSIT',
  EXPIRED_BY_WAGERING: 'EXPIRED_BY_WAGERING',
  CANCELLED_BY_PLAYER: 'CANCELLED_BY_PLAYER',
  CANCELLED_BY_OPERATOR: 'CANCELLED_BY_OPERATOR',
  REJECTED_BY_PROVIDER: 'REJECTED_BY_PROVIDER',
} as const;
export type BonusStatus = (typeof BonusStatus)[keyof typeof BonusStatus];

/** A status as the server sends it. */
export type StatusText = string | null | undefined;

/** The player can still do something with a bonus in one of these; in every other status it has ended. */
export const ACTIVE_USER_BONUS_STATUSES: ReadonlySet<StatusText> = new Set([
  BonusStatus.PENDING,
  BonusStatus.ACTIVE,
  BonusStatus.AVAILABLE,
  BonusStatus.ACTIVE_FS,
  BonusStatus.AWAITING_FS,
]);

const labels: Partial<Record<string, TextKey>> = {
  [BonusStatus.SUCCESS]: 'promo:statuses.succeeded',
  [BonusStatus.ACTIVE]: 'promo:statuses.wagering',
  [BonusStatus.ACTIVE_FS]: 'promo:statuses.activeFs',
  [BonusStatus.AWAITING_FS]: 'promo:statuses.awaitingFs',
  [BonusStatus.PENDING]: 'promo:statuses.pending',
  [BonusStatus.AVAILABLE]: 'promo:statuses.available',
  [BonusStatus.FAILED]: 'promo:statuses.failed',
  [BonusStatus.EXPIRED_BY_AVAILABLE]: 'promo:statuses.expired',
  [BonusStatus.EXPIRED_BY_DEPOSIT]: 'promo:statuses.expired',
  [BonusStatus.EXPIRED_BY_WAGERING]: 'promo:statuses.expired',
  [BonusStatus.CANCELLED_BY_PLAYER]: 'promo:statuses.canceled',
  [BonusStatus.CANCELLED_BY_OPERATOR]: 'promo:statuses.canceled',
  [BonusStatus.REJECTED_BY_PROVIDER]: 'promo:statuses.rejected',
};

/** Components pass the `t` of `useTranslation`, so that they re-render in another language. */
export function getStatusLabel(status: StatusText, translate: typeof t = t): string {
  const label = lookUp(labels, status);
  return label ? translate(label) : '';
}

export function getStatusColor(status: StatusText): string {
  switch (status) {
    case BonusStatus.ACTIVE:
    case BonusStatus.ACTIVE_FS:
    case BonusStatus.AWAITING_FS:
    case BonusStatus.AVAILABLE:
      return COLORS.Text.Brand;
    case BonusStatus.PENDING:
      return COLORS.Text.Warning;
    case BonusStatus.SUCCESS:
      return COLORS.Text.Success;
    default:
      return COLORS.Text.Info;
  }
}
