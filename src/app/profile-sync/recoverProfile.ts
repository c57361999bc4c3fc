import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import {
  getErrorExtension,
  getGraphQLErrors,
  isRetryableApolloError,
  isServerFault,
  WalletGraphQLErrorKey,
} from '@/shared/api';
import { retryWithBackoff } from '@/shared/lib/retryWithBackoff';
import { reportOnce } from './reportOnce';

class ProfileUnavailableError extends Error {
  readonly profileUnavailable = true;
}

export function isRetryableProfileError(failure: unknown): boolean {
  if (failure instanceof ProfileUnavailableError) return true;
  const errors = getGraphQLErrors(failure);
  if (errors.length === 0) return isRetryableApolloError(failure);
  // The wallet of a new player comes into being a little later than the player.
  return errors.every(
    (error) =>
      isServerFault(error) || getErrorExtension(error, 'key') === WalletGraphQLErrorKey.BALANCE_NOT_FOUND,
  );
}

/** Loads the profile of a signed-in player who has none, until it is there. Never fails. */
export async function recoverProfile(signal: AbortSignal): Promise<void> {
  const { onFailedAttempt, onGivenUp } = reportOnce(signal);
  try {
    await retryWithBackoff(() => loadMissingProfile(signal), {
      signal,
      shouldRetry: isRetryableProfileError,
      onFailedAttempt,
    });
  } catch (failure) {
    onGivenUp(failure);
  }
}

async function loadMissingProfile(signal: AbortSignal): Promise<void> {
  const isOtherRunning = useProfile.getState().pending;
  await otherLoadsEnd(signal);
  if (signal.aborted || !useAuth.getState().isAuth) throw new Error('Profile load cancelled');
  if (useProfile.getState().profile) return;
  // That was the first attempt. Screens say that it has failed before the next one begins.
  if (isOtherRunning) throw new ProfileUnavailableError('Profile is unavailable');
  await useProfile.getState().loadProfile({ signal, suppressErrorReporting: true, throwOnError: true });
  if (!useProfile.getState().profile) throw new ProfileUnavailableError('Profile is unavailable');
}

/** Another load may bring the profile by itself. */
function otherLoadsEnd(signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (useProfile.getState().pending && !signal.aborted) return;
      stop();
      signal.removeEventListener('abort', look);
      resolve();
    };
    const stop = useProfile.subscribe(look);
    signal.addEventListener('abort', look);
    look();
  });
}
