import { GAMES } from '../casino/games';
import type { Market } from '../markets';
import { Dice } from '../random';
import type { Player } from './player';

const DAY_MS = 24 * 3600 * 1000;

type Transaction = Player['transactions'][number];
type Kind = { type: string; status: string; units: number; paymentMethod?: string; withdrawalId?: string };

export function transaction(
  market: Market,
  { units, ...kind }: Kind,
  id: string,
  at = Date.now(),
): Transaction {
  const createdAt = new Date(at).toISOString();
  return {
    id,
    ...kind,
    amount: units * market.unit,
    walletTxId: `w-${id}`,
    createdAt,
    date: createdAt.slice(0, 10),
    time: createdAt.slice(11, 16),
  };
}

/** Their withdrawals get an id of their own each. */
const KINDS: Kind[] = [
  { type: 'WITHDRAWAL', status: 'PENDING', units: 20, paymentMethod: 'bank' },
  { type: 'DEPOSIT', status: 'APPROVED', units: 50, paymentMethod: 'card' },
  { type: 'BET', status: 'APPROVED', units: 2 },
  { type: 'WINNING', status: 'APPROVED', units: 31 },
  { type: 'BONUS', status: 'APPROVED', units: 20 },
  { type: 'WITHDRAWAL', status: 'COMPLETED', units: 120, paymentMethod: 'bank' },
  { type: 'DEPOSIT', status: 'REJECTED', units: 25, paymentMethod: 'instant' },
  {
    type: 'WITHDRAWAL',
    status: 'CANCELLED_BY_USER',
    units: 40,
    paymentMethod: 'bank',
  },
  { type: 'ROLLBACK', status: 'ROLLBACKED', units: 5 },
  {
    type: 'WITHDRAWAL',
    status: 'REJECTED_BY_PAYMENT_SYSTEM',
    units: 60,
    paymentMethod: 'crypto',
  },
  { type: 'DEPOSIT', status: 'PENDING', units: 10, paymentMethod: 'card' },
  { type: 'WITHDRAWAL', status: 'PROCESSING', units: 75, paymentMethod: 'bank' },
];

/** The past of the main demo player: enough of everything that lists turn pages, or `length` entries in each. */
export function demoHistory(
  market: Market,
  length?: number,
): Pick<Player, 'transactions' | 'bets' | 'bankAccounts' | 'bankCards' | 'favourites'> {
  const dice = new Dice('history');
  const now = Date.now();
  const agoText = (days: number) => new Date(now - days * DAY_MS).toISOString();
  const holder = { ifsc: 'DEMO0123456', holderName: `${market.firstNames[0]} ${market.lastNames[0]}` };
  return {
    favourites: GAMES.slice(3, 9).map(({ gameId }) => gameId),
    transactions: Array.from({ length: length ?? 36 }, (_, index) => {
      const kind = { ...(KINDS[index % KINDS.length] as Kind) };
      if (kind.type === 'WITHDRAWAL') kind.withdrawalId = String(88_001 + index);
      return transaction(market, kind, String(500_100 - index), now - index * 0.7 * DAY_MS);
    }),
    bets: Array.from({ length: length ?? 65 }, (_, index) => {
      const game = dice.pick(GAMES);
      const betAmount = dice.pick([0.2, 0.5, 1, 2]) * market.unit;
      return {
        betId: String(910_500 - index),
        betAmount,
        winAmount: dice.chance(0.35) ? betAmount * dice.whole(1, 30) : 0,
        currencyId: market.currency,
        gameId: game.gameId,
        gameName: game.name,
        gameSlug: game.slug,
        createdAt: agoText(index * 0.2),
      };
    }),
    bankAccounts: [
      {
        id: 31,
        accountNumber: '265000000123456789',
        status: 'VERIFIED',
        canVerify: false,
        createdAt: agoText(90),
        ...holder,
      },
      {
        id: 32,
        accountNumber: '160000000098765432',
        status: 'NOT_VERIFIED',
        canVerify: true,
        createdAt: agoText(3),
        ...holder,
      },
    ],
    bankCards: [
      {
        bankCardId: 41,
        maskedPan: '989100******4821',
        cardSystem: 'dina',
        status: 'NOT_VERIFIED',
        createdAt: agoText(12),
      },
      {
        bankCardId: 42,
        maskedPan: '400000******1007',
        cardSystem: 'visa',
        status: 'VERIFIED',
        createdAt: agoText(140),
      },
      {
        bankCardId: 43,
        maskedPan: '510000******3310',
        cardSystem: 'mastercard',
        status: 'REJECTED',
        createdAt: agoText(60),
      },
    ],
  };
}
