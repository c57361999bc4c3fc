import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { askAgain } from '@/shared/lib/askAgain';
import { lifecycle } from '@/shared/platform/lifecycle';
import { network } from '@/shared/platform/network';
import { isOffline, isRetryableApolloError } from './failures';

const FIRST_LOOK_MS = 5_000;
const LONGEST_PAUSE_MS = 60_000;

let isWatching = false;
let pauseMs = FIRST_LOOK_MS;
let nextLook: ReturnType<typeof setTimeout> | undefined;

/** Neither the network nor the player may say that the server answers again: as long as it does not, look now and then. */
function lookLater(): void {
  if (!isWatching || nextLook) return;
  nextLook = setTimeout(async () => {
    nextLook = undefined;
    pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    // Coming back asks by itself.
    if (lifecycle.current() !== 'active') return;
    const state = await network.refresh().catch(() => undefined);
    if (state && isOffline(state)) lookLater();
    else askAgain();
  }, pauseMs);
}

/** Sees how requests end, after all their tries. */
export const recoveryLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next({ errors }) {
        if (!errors?.length) pauseMs = FIRST_LOOK_MS;
        else if (isRetryableApolloError({ name: 'CombinedGraphQLErrors', errors })) lookLater();
      },
      error(failure) {
        if (isRetryableApolloError(failure)) lookLater();
      },
    }),
  ),
);

/** For the life of the application. */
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
