import { type MethodRules, PAYMENT_METHODS } from '../casino/paymentMethods';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import { failure } from '../errors';
import type {
  Mutation,
  MutationCancelWithdrawalArgs,
  MutationCreateDepositArgs,
  MutationCreateDepositAsyncArgs,
  MutationCreateWithdrawalArgs,
  PaymentMethod,
  Query,
  QueryGetTransactionArgs,
} from '../generated/federated';
import { enterHistory, openPayment, type Payment, settleDeposit } from '../players/ledger';
import { endWithdrawal, feeOf, isListed, withdrawalFee } from '../players/withdrawals';
import { textsOf } from '../texts';

const methodId = (flow: string, { kind, system }: MethodRules) =>
  `${flow}-${kind}-${system}`.replaceAll(' ', '-');

/** The market's own, or as few and as many as a casino can have. */
function offeredMethods(flow: 'deposit' | 'withdrawal', { market, holds }: Context): MethodRules[] {
  const rules = PAYMENT_METHODS[market.iso][flow];
  if (holds('one-method')) return rules.slice(0, 1);
  if (!holds('many-methods')) return rules;
  return Array.from({ length: 40 }, (_, index) => {
    const method = rules[index % rules.length] as MethodRules;
    const round = Math.floor(index / rules.length);
    return round ? { ...method, system: `${method.system}${round}` } : method;
  });
}

function paymentMethods(flow: 'deposit' | 'withdrawal', context: Context): PaymentMethod[] {
  const { payments } = textsOf(context);
  const { market } = context;
  return offeredMethods(flow, context).map((rules, index) => {
    const { kind, system, fields, limits = [10, 5000] } = rules;
    const isByHand = kind === 'byHand';
    return {
      id: methodId(flow, rules),
      backofficeId: methodId(flow, rules),
      name: `${kind}_${system}`,
      title: payments[kind],
      type: kind,
      paymentSystem: system,
      logo: context.address(`/pictures/payment/${kind}.svg`),
      simpleFields: fields,
      tag: index === 0 ? payments.tag : null,
      mobileGradient: index === 0 ? { colors: ['#2bb673', '#1f9ce4'], locations: [0, 1] } : null,
      minLimit: limits[0] * market.unit,
      // Larger limits don't fit into 32 bits in minor units.
      maxLimit: Math.min(limits[1] * market.unit, 20_000_000),
      subType: isByHand ? 'manual' : null,
      waitRedirect: !isByHand && rules.paidIn !== 'phone',
      manualDetails: isByHand
        ? {
            accountNumber: '9988 7766 5544',
            ifsc: 'DEMO0001234',
            bankName: 'Bank of the Sandbox',
            holderName: 'Demo Payments',
            upiId: 'demo@sandbox',
            qrCode: context.address('/pictures/qr/demo-payment.png?w=300'),
          }
        : null,
      paymentGuideId: index < 2 ? `guide-${kind}` : null,
      cards: fields.includes('bankCard')
        ? (context.visitor()?.bankCards ?? []).map(({ maskedPan }) => ({ maskedCard: maskedPan }))
        : [],
      content: null,
      conversionRate: kind === 'crypto' ? { rate: 0.000_012 / market.unit, targetCurrency: 'BTC' } : null,
    };
  });
}

export const paymentQueries = {
  getDepositPaymentMethods: (_args, context) => ({ items: paymentMethods('deposit', context) }),
  getWithdrawalPaymentMethods: (_args, context) => ({ items: paymentMethods('withdrawal', context) }),

  getTransaction: ({ input }: QueryGetTransactionArgs, context) => {
    const payment = input && context.world.payments.get(input.id);
    if (!payment) throw failure('paymentGateway.errors.tx_not_found');
    settleOutside(payment, context);
    // The provider takes a moment to answer.
    const isReady = Date.now() - payment.createdAt > 1000;
    return {
      transaction: {
        id: payment.id,
        status: STATUSES[payment.transaction?.status ?? ''] ?? (isReady ? 'created' : 'pending'),
        redirectUrl: isReady ? paymentAddress(payment, context) : null,
      },
    };
  },
  checkActiveManualDeposit: (_args, context) => ({
    success: !context
      .player()
      .transactions.filter(isListed(context))
      .some(({ type, status, paymentMethod }) => {
        return type === 'DEPOSIT' && status === 'PENDING' && paymentMethod === 'byHand';
      }),
  }),
  getUserFinancialStatus: (_args, context) => ({
    firstTimeDeposit: !context
      .player()
      .transactions.some(({ type, status }) => type === 'DEPOSIT' && status === 'APPROVED'),
  }),

  balance: (_args, context) => withdrawalFee(context),
  getWithdrawalsCount: (_args, context) => ({
    count: pendingWithdrawals(context).reduce((sum, { amount }) => sum + (amount ?? 0), 0),
  }),
  getCancellableWithdrawals: (_args, context) => {
    const pending = pendingWithdrawals(context);
    return {
      count: pending.length,
      totalAmount: pending.reduce((sum, { amount }) => sum + (amount ?? 0), 0),
      currency: context.market.currency,
    };
  },
} satisfies Partial<Resolvers<Query>>;

const pendingWithdrawals = (context: Context) =>
  context.player().transactions.filter(({ type, status }) => type === 'WITHDRAWAL' && status === 'PENDING');

/** What the payment service calls a deposit that stands in the player's history. */
const STATUSES: Record<string, string | undefined> = { APPROVED: 'success', REJECTED: 'failed' };

const placeOf = ({ method, flow }: Payment, context: Context) =>
  offeredMethods(flow, context).find((rules) => methodId(flow, rules) === method)?.paidIn;

/** Where a payment is paid: the provider's page, or what another application opens. */
function paymentAddress(payment: Payment, context: Context): string | null {
  const { id } = payment;
  switch (placeOf(payment, context)) {
    case 'phone':
      return null;
    case 'dialler':
      return `tel:*737*${id}%23`;
    case 'wallet':
      return `coinlane://pay?id=${id}`;
    default:
      return context.page('/pay', { id }, 'pay');
  }
}

const PAID_OUTSIDE_AFTER_MS = 20_000;

/** The sandbox can't see payments outside its own pages, so it settles them after a while. */
function settleOutside(payment: Payment, context: Context): void {
  const isDue = Date.now() - payment.createdAt > PAID_OUTSIDE_AFTER_MS;
  if (isDue && payment.flow === 'deposit' && placeOf(payment, context)) settleDeposit(payment, context);
}

/** Of a transfer that somebody has made before. */
const USED_REFERENCE = 'USED12345678';

export const paymentMutations = {
  createDepositAsync: ({ input }: MutationCreateDepositAsyncArgs, context) => {
    const { amount, paymentMethodId: method, account, campaignId } = input;
    const payment = openPayment(context, { flow: 'deposit', amount, method, account, campaignId });
    return { transactionId: payment.id };
  },
  createDeposit: ({ input }: MutationCreateDepositArgs, context) => {
    const { amount, account, externalId } = input;
    if (context.holds('deposit-fails')) throw failure('paymentGateway.errors.invalid_external_id');
    const known = [...context.world.payments.values()].map((payment) => payment.externalId);
    if (externalId && [USED_REFERENCE, ...known].includes(externalId))
      throw failure('paymentGateway.errors.external_id_already_used');
    const payment = openPayment(context, { flow: 'deposit', amount, method: 'byHand', account, externalId });
    enterHistory(context, payment, 'PENDING');
    return { transactionId: payment.id, externalId, redirectUrl: null };
  },

  createWithdrawal: ({ input }: MutationCreateWithdrawalArgs, context) => {
    const { transactions, user } = context.player();
    const amount = input.amount / 100;
    const { balance } = user;
    if (!transactions.some(({ type, status }) => type === 'DEPOSIT' && status === 'APPROVED')) {
      throw failure('wallet.errors.no_successful_deposits');
    }
    const fee = feeOf(input.amount, context);
    if (amount > (balance.amount ?? 0) - (balance.lockedAmount ?? 0) || fee >= input.amount)
      throw failure('wallet.errors.wrong_amount');
    const payment = openPayment(context, {
      flow: 'withdrawal',
      amount: input.amount,
      method: input.paymentMethodTitle ?? '',
      account: input.account,
      fee,
    });
    // In Australia the provider's page takes the account's details.
    const hasPage = context.market.iso === 'AU' || context.holds('withdrawal-page');
    const redirectUrl = hasPage ? context.page('/pay', { id: payment.id }, 'pay') : null;
    enterHistory(context, payment, 'PENDING').redirectUrl = redirectUrl;
    balance.lockedAmount = (balance.lockedAmount ?? 0) + amount;
    return { success: true, withdrawal: { id: payment.id, redirectUrl } };
  },
  cancelWithdrawal: ({ withdrawalId }: MutationCancelWithdrawalArgs, context) => {
    const found = pendingWithdrawals(context).find(
      (request) => Number(request.withdrawalId) === withdrawalId,
    );
    if (!found) throw failure('wallet.errors.can_not_cancel_withdrawal');
    endWithdrawal(context.player(), found, 'CANCELLED_BY_USER');
    return { success: true };
  },
} satisfies Partial<Resolvers<Mutation>>;
