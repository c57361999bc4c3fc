import type { Context } from '../context';
import { settleDeposit } from '../players/ledger';
import { completeWithdrawal } from '../players/withdrawals';
import { textsOf } from '../texts';
import { pageMarkup } from './shell';

/** The provider's page: it ends on one of the site's outcome addresses, which the application watches for. */
export function paymentPage(id: string, context: Context): string | undefined {
  const payment = context.world.payments.get(id);
  if (!payment) return undefined;
  const { title, yes, no, back } = textsOf(context).embedded.pay;
  const { locale, currency } = context.market;
  const amount = new Intl.NumberFormat(locale, { style: 'currency', currency }).format(payment.amount / 100);
  const { flow } = payment;
  const refusal = context.page('/pay/done', { id, situation: `${flow}-fails` }, 'pay');
  return pageMarkup({
    title,
    style: `h1 + p { font-size: 34px; font-weight: 800; margin: 6px 0 28px; } a.button { display: block; margin-bottom: 12px; }`,
    body: `<main><h1>${title}</h1><p>${amount}</p>
<a class="button" id="yes" href="${context.page('/pay/done', { id }, 'pay')}">${yes}</a>
<a class="button quiet" id="no" href="${refusal}">${no}</a>
<a class="button quiet" id="back" href="${context.address('/profile')}">${back}</a></main>`,
  });
}

/** Settles a confirmed payment and gives the address on which the provider's page ends. */
export function settlePayment(id: string, context: Context): string | undefined {
  const payment = context.world.payments.get(id);
  if (!payment) return undefined;
  // The player may have taken a withdrawal back while its page was open.
  const isOver = payment.flow === 'withdrawal' && payment.transaction?.status !== 'PENDING';
  const hasFailed = isOver || context.holds(`${payment.flow}-fails`);
  if (payment.flow === 'deposit') settleDeposit(payment, context);
  else completeWithdrawal(payment, hasFailed);
  return context.address(`/${payment.flow}_${hasFailed ? 'fail' : 'success'}`);
}
