import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { VerifyPasswordDocument } from './api/profile.federated';

/**
 * Whether the server accepts this as the player's password. Rejects without an answer, which doesn't make it wrong.
 */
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
