import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import type {
  Query,
  QueryGetGuestSportsbookUrlArgs,
  QueryGetSportsbookSessionArgs,
} from '../generated/federated';

const SESSION_MS = 30 * 60 * 1000;
const SHORT_SESSION_MS = 5_000;

const sportsbook = (query: Record<string, string>, context: Context) =>
  context.page('/sportsbook', query, 'sportsbook');

export const sportsbookQueries = {
  getSportsbookSession: ({ language, currency }: QueryGetSportsbookSessionArgs, context) => {
    const { user } = context.player();
    const lasts = context.holds('sportsbook-expires') ? SHORT_SESSION_MS : SESSION_MS;
    const until = Date.now() + lasts;
    return {
      iframeUrl: sportsbook({ language, currency, player: String(user.id), until: String(until) }, context),
      sessionExpiry: new Date(until).toISOString(),
      currency,
      language,
      needsRefresh: false,
    };
  },
  getGuestSportsbookUrl: ({ language }: QueryGetGuestSportsbookUrlArgs, context) => ({
    iframeUrl: sportsbook({ language }, context),
    language,
    isGuest: true,
  }),
} satisfies Partial<Resolvers<Query>>;
