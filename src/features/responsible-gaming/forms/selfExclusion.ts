import { SelfExclusionDocument } from '@/entities/profile';
import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { assertSucceeded, RefusedError } from '@/shared/submission';

/** Ends well only when the player is excluded from play. */
export async function excludeFromPlay(input: { period: string; reason: string }): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: SelfExclusionDocument, variables: { input } });
    assertSucceeded(data?.selfExclusion);
    if (data?.selfExclusion?.ignored) throw new RefusedError();
  } catch (failure) {
    // The answer to an earlier press got lost: the exclusion has begun already.
    if (getGraphQLErrorKey(failure) !== PamGraphQLErrorKey.USER_SELF_EXCLUDED) throw failure;
  }
}
