import type { Market } from '../markets';
import type { Player } from './player';

/** The past of the main demo player. */
export function demoHistory(
  _market: Market,
): Pick<Player, 'transactions' | 'bets' | 'bankAccounts' | 'bankCards'> {
  return { transactions: [], bets: [], bankAccounts: [], bankCards: [] };
}
