import type { Resolvers } from '../endpoint';
import type { Mutation, Query } from '../generated/federated';
import { appConfigQueries } from './appConfig';
import { bonusMutations, bonusQueries } from './bonuses';
import { cmsQueries } from './cms';
import { gameMutations, gameQueries } from './games';
import { historyQueries } from './history';
import { paymentMutations, paymentQueries } from './payments';
import { profileMutations, profileQueries } from './profile';
import { registrationMutations } from './registration';
import { signInMutations } from './signIn';
import { sportsbookQueries } from './sportsbook';
import { verificationMutations, verificationQueries } from './verification';
import { wheelMutations, wheelQueries } from './wheel';

const queries = {
  ...appConfigQueries,
  ...profileQueries,
  ...gameQueries,
  ...cmsQueries,
  ...sportsbookQueries,
  ...bonusQueries,
  ...wheelQueries,
  ...paymentQueries,
  ...historyQueries,
  ...verificationQueries,
} satisfies Resolvers<Query>;

const mutations = {
  ...signInMutations,
  ...registrationMutations,
  ...profileMutations,
  ...gameMutations,
  ...bonusMutations,
  ...wheelMutations,
  ...paymentMutations,
  ...verificationMutations,
} satisfies Resolvers<Mutation>;

export const federatedResolvers = { ...queries, ...mutations };
