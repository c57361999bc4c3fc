import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { askAgain } from '@/shared/lib/askAgain';
import { lifecycle } from '@/shared/platform/lifecycle';
import { network } from '@/shared/platform/network';
import { isOffline, isRetryableApolloError } from './failures';
import { lacksEntries } from './links/noteGaps';

const FIRST_LOOK_MS = 5_000;
/** What has just failed is asked for again within a minute, however long something else has been failing. */
const PAUSE_OF_NEW_MS = 60_000;
const LONGEST_PAUSE_MS = 10 * 60_000;

let isWatching = false;
/** Doubles with every try, to spare a server in trouble: one field can fail for hours, on every phone. */
let pauseMs = FIRST_LOOK_MS;
let nextLook: ReturnType<typeof setTimeout> | undefined;
/** Operations whose last answer was a failure. */
const failing = new Set<string>();
let failedAt = 0;
let askedAt = 0;
/** A request got no answer, and no other request was answered while it waited. */
let isCutOff = false;
/** How many requests have been answered. */
let answers = 0;
/** How often the network or the application has come back. */
let returns = 0;
let soon: ReturnType<typeof setTimeout> | undefined;

function comeBack(): void {
  returns += 1;
  askAgain();
}

function stopLooking(): void {
  clearTimeout(nextLook);
  nextLook = undefined;
}

function ask(): void {
  stopLooking();
  isCutOff = false;
  askedAt = Date.now();
  pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
  askAgain();
}

/** Nothing tells when the server is up again, so failed requests are also retried on a timer. */
function lookLater(): void {
  if (!isWatching || nextLook) return;
  const look = async () => {
    nextLook = undefined;
    // Returning to the foreground retries anyway.
    if (lifecycle.current() !== 'active') return;
    const state = await network.refresh().catch(() => undefined);
    if (state && isOffline(state)) lookLater();
    else ask();
  };
  // Random, so that the phones that failed together do not return together.
  nextLook = setTimeout(look, pauseMs * (1 - Math.random() / 4));
}

function noteFailure(operationName: string, returnsBefore: number): void {
  // It was running when the network or the application came back, so it was not retried then.
  if (isWatching && returnsBefore < returns) {
    clearTimeout(soon);
    soon = setTimeout(askAgain);
  }
  if (Date.now() - failedAt > 2 * Math.max(pauseMs, PAUSE_OF_NEW_MS)) {
    pauseMs = FIRST_LOOK_MS;
    failing.clear();
  }
  if (!failing.has(operationName) && pauseMs > PAUSE_OF_NEW_MS) {
    pauseMs = PAUSE_OF_NEW_MS;
    stopLooking();
  }
  failing.add(operationName);
  failedAt = Date.now();
  lookLater();
}

/** Observes the final outcome of each request, after its retries, and without the gaps that it can do without. */
export const recoveryLink = new ApolloLink((operation, forward) => {
  const returnsBefore = returns;
  const answersBefore = answers;
  const { operationName = '', query, variables } = operation;
  const note = (failure: unknown) => {
    if (isRetryableApolloError(failure)) noteFailure(operationName, returnsBefore);
  };
  return forward(operation).pipe(
    tap({
      next({ errors }) {
        answers += 1;
        if (errors?.length) return note({ name: 'CombinedGraphQLErrors', errors });
        if (lacksEntries(query, variables)) return noteFailure(operationName, returnsBefore);
        // The server can be reached again, or has recovered: retry the others now.
        const isBack = failing.delete(operationName) || isCutOff;
        if (isWatching && isBack && Date.now() - askedAt > Math.min(pauseMs, PAUSE_OF_NEW_MS)) ask();
      },
      error(failure) {
        isCutOff ||= failure instanceof TypeError && answers === answersBefore;
        note(failure);
      },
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
    stopLooking();
    clearTimeout(soon);
    for (const end of ends) end();
  };
}
