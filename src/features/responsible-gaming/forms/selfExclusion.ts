import { SelfExclusionDocument, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { apolloClient, getGraphQLErrorKey, PamGraphQLErrorKey } from '@/shared/api';
import { rememberPlayer } from '@/shared/session';
import { assertSucceeded, isUndone, RefusedError } from '@/shared/submission';
import { useInterruptedExclusion } from '../useInterruptedExclusion';

type Choice = { period: string; reason: string };

async function request(input: Choice): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: SelfExclusionDocument, variables: { input } });
    assertSucceeded(data?.selfExclusion);
    if (data?.selfExclusion?.ignored) throw new RefusedError();
  } catch (failure) {
    // The answer to an earlier press got lost: the exclusion is active already.
    if (getGraphQLErrorKey(failure) !== PamGraphQLErrorKey.USER_SELF_EXCLUDED) throw failure;
  }
}

/**
 * Resolves only when the player is excluded, with whether he is signed in: he must not go on playing, the next player
 * may. If his session ends first, a notice tells him the result, also when he has signed in again.
 */
export async function excludeFromPlay(choice: Choice): Promise<boolean> {
  const isSameSession = rememberPlayer();
  const { profile } = useProfile.getState();
  const isSignedIn = () => isSameSession() || (!!profile && useProfile.getState().profile?.id === profile.id);
  const tell = (outcome: 'begun' | 'notBegun' | 'unknown') => {
    if (!isSameSession() && (isSignedIn() || !useAuth.getState().isAuth))
      useInterruptedExclusion.setState({ outcome });
  };
  try {
    await request(choice);
    tell('begun');
    return isSignedIn();
  } catch (failure) {
    tell(isUndone(failure) ? 'notBegun' : 'unknown');
    throw failure;
  }
}
