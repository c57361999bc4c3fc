import { appConfigQueries } from './appConfig';
import { profileMutations, profileQueries } from './profile';
import { registrationMutations } from './registration';
import { signInMutations } from './signIn';

export const federatedResolvers = {
  ...appConfigQueries,
  ...profileQueries,
  ...signInMutations,
  ...registrationMutations,
  ...profileMutations,
};
