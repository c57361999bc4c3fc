import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { askAgain } from '@/shared/lib/askAgain';
import { lifecycle } from '@/shared/platform/lifecycle';
import { network } from '@/shared/platform/network';
import { isOffline, isRetryableApolloError } from './failures';

const FIRST_LOOK_MS = 5_000;
const LONGEST_PAUSE_MS = 60_000;

let isWatching = false;
/** Doubles with every try, to spare a server in trouble. */
let pauseMs = FIRST_LOOK_MS;
let nextLook: ReturnType<typeof setTimeout> | undefined;
let failedAt = 0;
let askedAt = 0;
let isCutOff = false;

function ask(): void {
  clearTimeout(nextLook);
  nextLook = undefined;
  isCutOff = false;
  askedAt = Date.now();
  pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
  askAgain();
}

/** Nothing tells when the server is up again, so failed requests are also retried on a timer. */
function lookLater(): void {
  if (!isWatching || nextLook) return;
  nextLook = setTimeout(async () => {
    nextLook = undefined;
    // Returning to the foreground retries anyway.
    if (lifecycle.current() !== 'active') return;
    const state = await network.refresh().catch(() => undefined);
    if (state && isOffline(state)) lookLater();
    else ask();
  }, pauseMs);
}

function noteFailure(failure: unknown): void {
  if (!isRetryableApolloError(failure)) return;
  if (Date.now() - failedAt > 2 * LONGEST_PAUSE_MS) pauseMs = FIRST_LOOK_MS;
  failedAt = Date.now();
  isCutOff ||= failure instanceof TypeError;
  lookLater();
}

/** Observes the final outcome of each request, after its retries. */
export const recoveryLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next({ errors }) {
        if (errors?.length) noteFailure({ name: 'CombinedGraphQLErrors', errors });
        // The server can be reached again: retry the others now.
        else if (isWatching && isCutOff && Date.now() - askedAt > pauseMs) ask();
      },
      error: noteFailure,
    }),
  ),
);

/** Mounted once, with the application. */
export function watchRecovery(): () => void {
  isWatching = true;
  let wasOffline = false;
  let wasActive = lifecycle.current() === 'active';
  const ends = [
    network.subscribe((state) => {
      const isBack = wasOffline && !isOffline(state);
      wasOffline = isOffline(state);
      if (isBack) askAgain();
    }),
    lifecycle.subscribe((state) => {
      const isBack = !wasActive && state === 'active';
      wasActive = state === 'active';
      if (isBack) askAgain();
    }),
  ];
  return () => {
    isWatching = false;
    clearTimeout(nextLook);
    nextLook = undefined;
    for (const end of ends) end();
  };
}
