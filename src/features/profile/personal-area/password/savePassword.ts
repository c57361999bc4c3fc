import { isOwnPassword } from '@/entities/profile';
import { createPlayerStore, rememberPlayer } from '@/shared/session';
import { assertAccepted, isRefusal } from '@/shared/submission';

/** Sent without an answer: the server may have saved it. Outlives the form, since the player is told to try again. */
const useUnanswered = createPlayerStore<{ password?: string }>(() => ({}));

/** Rejects when the password was not saved, or when nobody knows. */
export async function savePassword(
  password: string,
  send: () => Promise<{ success?: boolean | null } | null | undefined>,
): Promise<void> {
  const isSamePlayer = rememberPlayer();
  const wasUnanswered = useUnanswered.getState().password === password;
  try {
    const answer = await send();
    // Null says nothing, so the server is asked for the password below.
    if (!answer) throw new Error('The server answered null');
    assertAccepted(answer);
  } catch (failure) {
    // After a press that has saved it, the server refuses the next one: the old password is wrong by then.
    const isFinal = isRefusal(failure) && !wasUnanswered;
    if (isFinal || !isSamePlayer()) throw failure;
    useUnanswered.setState({ password });
    const isSaved = await isOwnPassword(password).catch(() => {
      throw new Error('No answer tells whether the password was saved');
    });
    if (!isSaved) throw failure;
  }
  if (isSamePlayer()) useUnanswered.setState({ password: undefined });
}
