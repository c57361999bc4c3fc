import type { Market } from '../markets';
import { transaction } from './history';
import type { Player } from './player';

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
  /** The bonus money that it holds while it is active, in units. */
  money?: number;
  spinsPlayed?: number;
  /** A prize of the wheel: its field's label is its name, and it can bring another number of spins. */
  prize?: { label: string; spins?: number };
};

const WAGER = 30;

/** What waits for somebody who has just joined: one bonus for his first deposit, and one to take. */
export const joiningBonuses = (): HeldBonus[] => [
  { id: 9001, name: 'welcome', status: 'PENDING', acceptedAt: inHours(0), expiredAt: inHours(72) },
  { id: 9002, name: 'gift', status: 'AVAILABLE', acceptedAt: inHours(0), expiredAt: inHours(72) },
];

export const moneyOf = ({ status, money = 0 }: HeldBonus): number => (status === 'ACTIVE' ? money : 0);

/** Puts bonus money into the player's account, to be played with until it is his own. */
export function grantMoney(player: Player, held: HeldBonus, units: number, market: Market): void {
  Object.assign(held, { status: 'ACTIVE', money: units, wager: { done: 0, required: units * WAGER } });
  const id = String(600_001 + player.transactions.length);
  player.transactions.unshift(transaction(market, { type: 'BONUS', status: 'APPROVED', units }, id));
}

/** The bonus that the player has chosen for his deposit, when that is large enough. */
export function grantForDeposit(player: Player, campaignId: string, deposit: number, market: Market): void {
  const held = player.bonuses.find(
    ({ name, status }) => status === 'PENDING' && campaignOf(name) === campaignId,
  );
  if (!held) return;
  const { minDeposit = 0, percentage = 0, upTo = 0 } = BONUSES[held.name];
  if (deposit >= minDeposit) grantMoney(player, held, Math.min((deposit * percentage) / 100, upTo), market);
}

export const campaignOf = (name: BonusName): string => `campaign-${name}`;

/** Each bet wagers the player's bonuses. One that is through becomes his own money. */
export function wager({ bonuses, user }: Player, bet: number, { unit }: Market): void {
  for (const held of bonuses) {
    if (held.status !== 'ACTIVE' || !held.wager) continue;
    held.wager.done = Math.min(held.wager.required, held.wager.done + bet / unit);
    if (held.wager.done < held.wager.required) continue;
    user.balance.amount = (user.balance.amount ?? 0) + moneyOf(held) * unit;
    held.status = 'SUCCESS';
  }
}

/** Applies to a player's bonuses what is due by now. */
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
    money: 40,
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
    {
      name: 'welcome',
      status: 'ACTIVE',
      expiredAt: inHours(60),
      wager: { done: 29, required: 100 },
      money: 40,
    },
    { name: 'spins', status: 'ACTIVE FS', expiredAt: inHours(30), spinsPlayed: 12 },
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
