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
/** How often the network or the application has come back. */
let returns = 0;
let soon: ReturnType<typeof setTimeout> | undefined;

function comeBack(): void {
  returns += 1;
  askAgain();
}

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

function noteFailure(failure: unknown, returnsBefore: number): void {
  if (!isRetryableApolloError(failure)) return;
  // It was running when the network or the application came back, so it was not retried then.
  if (isWatching && returnsBefore < returns) {
    clearTimeout(soon);
    soon = setTimeout(askAgain);
  }
  if (Date.now() - failedAt > 2 * LONGEST_PAUSE_MS) pauseMs = FIRST_LOOK_MS;
  failedAt = Date.now();
  isCutOff ||= failure instanceof TypeError;
  lookLater();
}

/** Observes the final outcome of each request, after its retries. */
export const recoveryLink = new ApolloLink((operation, forward) => {
  const returnsBefore = returns;
  return forward(operation).pipe(
    tap({
      next({ errors }) {
        if (errors?.length) noteFailure({ name: 'CombinedGraphQLErrors', errors }, returnsBefore);
        // The server can be reached again: retry the others now.
        else if (isWatching && isCutOff && Date.now() - askedAt > pauseMs) ask();
      },
      error: (failure) => noteFailure(failure, returnsBefore),
    }),
  );
});

/** Mounted once, with the application. */
export function watchRecovery(): () => void {
  isWatching = true;
  let wasOffline = false;
  let wasActive = lifecycle.current() === 'active';
  const ends = [
    network.subscribe((state) => {
      const isBack = wasOffline && !isOffline(state);
      wasOffline = isOffline(state);
      if (isBack) comeBack();
    }),
    lifecycle.subscribe((state) => {
      const isBack = !wasActive && state === 'active';
      wasActive = state === 'active';
      if (isBack) comeBack();
    }),
  ];
  return () => {
    isWatching = false;
    clearTimeout(nextLook);
    nextLook = undefined;
    clearTimeout(soon);
    for (const end of ends) end();
  };
}
