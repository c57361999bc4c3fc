export type BonusName = 'welcome' | 'reload' | 'spins' | 'cashback' | 'gift' | 'high' | 'birthday';

type BonusRules = {
  id: number;
  type: 'Welcome' | 'Retention' | 'Manual' | 'Freespin' | 'Cashback';
  /** Open to everybody; the others come to a player by themselves. */
  isOffer: boolean;
  mini: boolean;
  /** Amounts in the sandbox's own units. */
  amount?: number;
  percentage?: number;
  upTo?: number;
  minDeposit?: number;
  freeSpins?: number;
  cashback?: number;
  label?: 'popular' | 'limited' | 'personal';
};

export const BONUSES: Record<BonusName, BonusRules> = {
  welcome: {
    id: 501,
    type: 'Welcome',
    isOffer: true,
    mini: true,
    percentage: 100,
    upTo: 500,
    minDeposit: 10,
    freeSpins: 100,
    label: 'popular',
  },
  reload: {
    id: 502,
    type: 'Retention',
    isOffer: true,
    mini: true,
    percentage: 50,
    upTo: 200,
    minDeposit: 20,
    label: 'limited',
  },
  spins: { id: 503, type: 'Freespin', isOffer: false, mini: true, freeSpins: 50, label: 'personal' },
  cashback: { id: 504, type: 'Cashback', isOffer: true, mini: true, cashback: 10 },
  gift: { id: 505, type: 'Manual', isOffer: false, mini: false, amount: 20, label: 'personal' },
  high: {
    id: 506,
    type: 'Retention',
    isOffer: true,
    mini: false,
    percentage: 125,
    upTo: 1500,
    minDeposit: 200,
  },
  birthday: { id: 507, type: 'Manual', isOffer: true, mini: false, amount: 15 },
};

export type HeldBonus = {
  id: number;
  name: BonusName;
  status:
    | 'PENDING'
    | 'ACTIVE'
    | 'AVAILABLE'
    | 'ACTIVE FS'
    | 'AWAITING_FS'
    | 'SUCCESS'
    | 'FAILED'
    | 'EXPIRED'
    | 'EXPIRED_BY_AVAILABLE'
    | 'EXPIRED_BY_DEPOSIT'
    | 'EXPIRED_BY_WAGERING'
    | 'CANCELLED_BY_PLAYER'
    | 'CANCELLED_BY_OPERATOR'
    | 'REJECTED_BY_PROVIDER';
  acceptedAt: string;
  expiredAt: string;
  canceledAt?: string;
  /** When free spins that are awaited are there, or granted ones refused by the game's provider. */
  decidedAt?: string;
  /** Units played and to be played. */
  wager?: { done: number; required: number };
};

/** What time has done to a player's bonuses since somebody looked last. */
export function letTimePass(bonuses: HeldBonus[]): void {
  const isPast = (time: string | undefined) => !!time && Date.parse(time) <= Date.now();
  for (const bonus of bonuses) {
    if (isPast(bonus.decidedAt)) {
      bonus.status = bonus.status === 'AWAITING_FS' ? 'ACTIVE FS' : 'REJECTED_BY_PROVIDER';
      bonus.decidedAt = undefined;
    }
    const expired = EXPIRED[bonus.status];
    if (expired && isPast(bonus.expiredAt)) bonus.status = expired;
  }
}

const EXPIRED: Partial<Record<HeldBonus['status'], HeldBonus['status']>> = {
  AVAILABLE: 'EXPIRED_BY_AVAILABLE',
  PENDING: 'EXPIRED_BY_DEPOSIT',
  ACTIVE: 'EXPIRED_BY_WAGERING',
  'ACTIVE FS': 'EXPIRED_BY_WAGERING',
};

const inHours = (hours: number) => new Date(Date.now() + hours * 3600 * 1000).toISOString();

/** What the demo player has been given. */
export const demoBonuses = (): HeldBonus[] => [
  {
    id: 9001,
    name: 'gift',
    status: 'ACTIVE',
    acceptedAt: inHours(-20),
    expiredAt: inHours(100),
    wager: { done: 386, required: 600 },
  },
  { id: 9002, name: 'spins', status: 'AVAILABLE', acceptedAt: inHours(-2), expiredAt: inHours(22) },
  { id: 9003, name: 'reload', status: 'PENDING', acceptedAt: inHours(-1), expiredAt: inHours(47) },
  { id: 9004, name: 'welcome', status: 'SUCCESS', acceptedAt: inHours(-900), expiredAt: inHours(-700) },
  {
    id: 9005,
    name: 'high',
    status: 'CANCELLED_BY_PLAYER',
    acceptedAt: inHours(-400),
    expiredAt: inHours(-300),
    canceledAt: inHours(-390),
  },
  { id: 9006, name: 'cashback', status: 'EXPIRED', acceptedAt: inHours(-300), expiredAt: inHours(-132) },
];

const inSeconds = (seconds: number) => inHours(seconds / 3600);

/** A bonus in every status: one that expires within a minute, and free spins that are granted, or refused, soon. */
export const everyBonus = (): HeldBonus[] => {
  const running: Omit<HeldBonus, 'id' | 'acceptedAt'>[] = [
    { name: 'reload', status: 'AVAILABLE', expiredAt: inSeconds(45) },
    { name: 'high', status: 'PENDING', expiredAt: inHours(3) },
    { name: 'welcome', status: 'ACTIVE', expiredAt: inHours(60), wager: { done: 29, required: 100 } },
    { name: 'spins', status: 'ACTIVE FS', expiredAt: inHours(30) },
    { name: 'spins', status: 'ACTIVE FS', expiredAt: inHours(30), decidedAt: inSeconds(60) },
    { name: 'spins', status: 'AWAITING_FS', expiredAt: inHours(40), decidedAt: inSeconds(30) },
  ];
  const ended = (
    [
      'SUCCESS',
      'FAILED',
      'EXPIRED',
      'EXPIRED_BY_AVAILABLE',
      'EXPIRED_BY_DEPOSIT',
      'EXPIRED_BY_WAGERING',
      'CANCELLED_BY_PLAYER',
      'CANCELLED_BY_OPERATOR',
      'REJECTED_BY_PROVIDER',
    ] as const
  ).map((status) => ({ name: 'gift' as const, status, expiredAt: inHours(-30), canceledAt: inHours(-40) }));
  return [...running, ...ended].map((bonus, index) => ({
    ...bonus,
    id: 9101 + index,
    acceptedAt: inHours(-50),
  }));
};
