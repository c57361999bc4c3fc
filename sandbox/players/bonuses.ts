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
    | 'EXPIRED'
    | 'CANCELLED_BY_PLAYER';
  acceptedAt: string;
  expiredAt: string;
  canceledAt?: string;
  /** Units played and to be played. */
  wager?: { done: number; required: number };
};

const inHours = (hours: number) => new Date(Date.now() + hours * 3600 * 1000).toISOString();

/** One bonus in every state that a screen shows. */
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
