import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import type {
  Query,
  QueryGetCasinoBetsArgs,
  QueryGetFinTransactionsArgs,
  QueryGetWithdrawalsArgs,
  WithdrawalStatus,
} from '../generated/federated';
import { demoHistory } from '../players/history';
import { isListed } from '../players/withdrawals';
import { textsOf } from '../texts';

/** A page of a list, numbered from 1, with the number of the next one while there is one. */
function pageOf<T>(items: T[], { page, pageSize }: { page?: number | null; pageSize?: number | null }) {
  const number = page ?? 1;
  const size = pageSize ?? 10;
  const pageCount = Math.ceil(items.length / size);
  return {
    items: items.slice((number - 1) * size, number * size),
    page: number,
    pageSize: size,
    pageCount,
    nextPage: number < pageCount ? number + 1 : null,
  };
}

/** Both bounds are the beginning of a day; the last day counts whole. */
const between = (from: string | null | undefined, to: string | null | undefined) => {
  const start = from ? Date.parse(from) : 0;
  const end = to ? Date.parse(to) + 24 * 3600 * 1000 : Number.POSITIVE_INFINITY;
  return ({ createdAt }: { createdAt?: string | null }) => {
    const time = Date.parse(createdAt ?? '');
    return time >= start && time < end;
  };
};

/** What the player has done; in a long history there are 2,000 bets and as many transactions. */
const pastOf = (context: Context) =>
  context.holds('long-history') ? demoHistory(context.world.market, 2_000) : context.player();

/** Players read the method's name in their own language. */
function methodName(kind: string | null | undefined, context: Context) {
  const names: Record<string, string | undefined> = textsOf(context).payments;
  return kind ? (names[kind] ?? kind) : kind;
}

export const historyQueries = {
  getWithdrawals: ({ input }: QueryGetWithdrawalsArgs, context) => {
    const { user, transactions } = context.player();
    const page = pageOf(
      transactions.filter(
        ({ type, status }) =>
          type === 'WITHDRAWAL' && (!input.statuses || input.statuses.includes(status ?? '')),
      ),
      input,
    );
    return {
      ...page,
      items: page.items.map(({ withdrawalId, amount, paymentMethod, status, createdAt }) => ({
        id: withdrawalId ?? '',
        userId: user.id,
        amount,
        paymentMethod: methodName(paymentMethod, context),
        status: status as WithdrawalStatus,
        createdAt,
        updatedAt: createdAt,
      })),
    };
  },
  getFinTransactions: ({ input }: QueryGetFinTransactionsArgs, context) => {
    const page = pageOf(
      pastOf(context)
        .transactions.filter(between(input.from, input.to))
        .filter(isListed(context))
        .filter(({ type }) => !input.transactionType || type === input.transactionType)
        .filter(({ status }) => !input.statuses || input.statuses.includes(status ?? '')),
      input,
    );
    return {
      ...page,
      items: page.items.map((item) => ({
        ...item,
        paymentMethod: methodName(item.paymentMethod, context),
      })),
    };
  },
  getCasinoBets: ({ input }: QueryGetCasinoBetsArgs, context) =>
    pageOf(
      pastOf(context)
        .bets.filter(between(input.startDate, input.endDate))
        .filter(({ winAmount }) => !input.onlyWin || !!winAmount),
      input,
    ),
} satisfies Partial<Resolvers<Query>>;
