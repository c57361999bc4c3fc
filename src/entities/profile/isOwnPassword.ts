import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { VerifyPasswordDocument } from './api/profile.federated';

/** Whether the server calls this the player's password. Fails when nobody could tell: that is no wrong password. */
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
