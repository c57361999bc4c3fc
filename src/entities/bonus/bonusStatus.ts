/** Where a player's bonus stands. The server may send other texts; they count as ended. */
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
