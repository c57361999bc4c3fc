import { session } from './sessionPort';

/**
 * Call it before a request. The returned function is false once the player has signed in or out: then drop the
 * answer.
 */
export function rememberPlayer(): () => boolean {
  const epoch = session().epoch();
  return () => session().epoch() === epoch;
}
