import { SelfExclusionDocument, VerifyPasswordDocument } from '@/entities/profile';
import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { RefusedError } from '@/shared/submission';

/** Fails when nobody could tell: that is no wrong password. */
export async function isOwnPassword(password: string): Promise<boolean> {
  try {
    const { data } = await apolloClient.mutate({
      mutation: VerifyPasswordDocument,
      variables: { password },
    });
    return data?.verifyPassword?.success === true;
  } catch (failure) {
    if (getGraphQLErrorKey(failure) === PamGraphQLErrorKey.WRONG_PASSWORD) return false;
    throw failure;
  }
}

/** Ends well only when the player is excluded from play. */
export async function excludeFromPlay(input: { period: string; reason: string }): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: SelfExclusionDocument, variables: { input } });
    const answer = data?.selfExclusion;
    if (!answer?.success || answer.ignored) throw new RefusedError();
  } catch (failure) {
    // The answer to an earlier press got lost: the exclusion has begun already.
    if (getGraphQLErrorKey(failure) !== PamGraphQLErrorKey.USER_SELF_EXCLUDED) throw failure;
  }
}
