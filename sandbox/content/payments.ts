import type { Resolvers } from '../endpoint';
import type { Query, QueryGetPaymentGuideArgs } from '../generated/content';
import { textsOf } from '../texts';

export const paymentQueries = {
  paymentFormConfig: (_args, context) => {
    const { payments } = textsOf(context);
    if (context.holds('plain-cashier')) return { config: null };
    const preset = [10, 25, 50].map((units) => units * context.market.unit);
    return {
      config: {
        deposit: {
          amountPreset: preset,
          defaultAmount: preset[1],
          additionalInfo: payments.depositNote,
          additionalInfoColor: null,
          termsAndConditions: context.market.fullResponsibleGaming ? payments.terms : '',
        },
        withdrawal: {
          amountPreset: preset,
          defaultAmount: null,
          additionalInfo: payments.withdrawalNote,
          additionalInfoColor: null,
          termsAndConditions: context.holds('withdrawal-terms') ? payments.terms : '',
        },
      },
    };
  },
  getPaymentGuide: ({ id }: QueryGetPaymentGuideArgs, context) => {
    const { payments } = textsOf(context);
    return {
      paymentGuide: {
        id,
        title: payments.card,
        textGuide: payments.guide,
        videoGuide: null,
        previewImage: { url: context.address('/pictures/banner/cashback.png?w=600') },
      },
    };
  },
} satisfies Partial<Resolvers<Query>>;
