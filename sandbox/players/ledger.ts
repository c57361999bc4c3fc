import type { Context } from '../context';
import { grantForDeposit } from './bonuses';
import { transaction } from './history';
import type { Player } from './player';
import type { World } from './world';

type Transaction = Player['transactions'][number];

/** A deposit or withdrawal from the player's request on. */
export type Payment = {
  id: string;
  flow: 'deposit' | 'withdrawal';
  player: Player;
  /** Minor units of the currency. */
  amount: number;
  method: string;
  /** What the player filled in, as it arrived. */
  account: Record<string, string>;
  externalId?: string | null;
  /** What the casino keeps of a withdrawal; the player gets the rest. */
  fee?: number;
  /** Of the bonus that the player has chosen for a deposit. */
  campaignId?: string | null;
  createdAt: number;
  /** Where it stands in the player's history. A deposit appears there when the provider has settled it. */
  transaction?: Transaction;
};

type Request = Pick<Payment, 'flow' | 'amount' | 'method' | 'externalId' | 'fee' | 'campaignId'> & {
  account?: Record<string, string> | null;
};

export function openPayment(context: Context, { account, ...request }: Request): Payment {
  const { payments } = context.world;
  const id = String(700_001 + payments.size);
  const payment = { ...request, id, account: account ?? {}, player: context.player(), createdAt: Date.now() };
  payments.set(id, payment);
  return payment;
}

/** Puts a payment into its player's history. */
export function enterHistory({ market }: Context, payment: Payment, status: string): Transaction {
  const { id, flow, amount, method, player } = payment;
  const kind = {
    type: flow.toUpperCase(),
    status,
    units: amount / 100 / market.unit,
    paymentMethod: method,
    ...(flow === 'withdrawal' && { withdrawalId: id }),
  };
  payment.transaction = transaction(market, kind, id, payment.createdAt);
  player.transactions.unshift(payment.transaction);
  return payment.transaction;
}

/** The provider has the money, or not. Coming back to a payment does not pay twice. */
export function settleDeposit(payment: Payment, context: Context): void {
  if (payment.transaction) return;
  const hasFailed = context.holds('deposit-fails');
  enterHistory(context, payment, hasFailed ? 'REJECTED' : 'APPROVED');
  if (hasFailed) return;
  const { player, campaignId } = payment;
  const { balance } = player.user;
  const amount = payment.amount / 100;
  balance.amount = (balance.amount ?? 0) + amount;
  if (campaignId) grantForDeposit(player, campaignId, amount / context.market.unit, context.market);
}

/** What a test reads: every payment that the server knows of, in the order in which they were asked for. */
export const readLedger = ({ market, payments }: World) =>
  [...payments.values()].map(({ player, transaction, createdAt, ...payment }) => ({
    ...payment,
    player: player.user.email ?? player.user.phone,
    currency: market.currency,
    status: transaction?.status ?? 'CREATED',
    createdAt: new Date(createdAt).toISOString(),
  }));
