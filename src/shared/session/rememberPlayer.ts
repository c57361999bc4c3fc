import { session } from './sessionPort';

/** Note it before a request: the answer to a player who has signed in or out meanwhile is dropped. */
export function rememberPlayer(): () => boolean {
  const epoch = session().epoch();
  return () => session().epoch() === epoch;
}
