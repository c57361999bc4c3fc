import type { Resolvers } from '../endpoint';
import type { Query } from '../generated/content';
import { homeQueries } from './home';
import { navigationQueries } from './navigation';
import { paymentQueries } from './payments';

export const contentResolvers = {
  ...homeQueries,
  ...navigationQueries,
  ...paymentQueries,
} satisfies Resolvers<Query>;
