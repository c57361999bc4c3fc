import type { OperationVariables } from '@apollo/client';
import { useEffect } from 'react';
import { isStoredQueryValid, persistQuery, refreshQuery, type StoredQuery } from '@/shared/api';
import { onAskAgain } from '@/shared/lib/askAgain';
import { lifecycle } from '@/shared/platform/lifecycle';

const IDLE_WITHIN_MS = 500;

/** Answers from before this moment are outdated, whatever their age. */
let wantedSince = 0;

/** After a refresh or a change of player, queries that are off screen are refetched when they appear. */
export function outdateStoredAnswers(): void {
  wantedSince = Date.now();
}

/**
 * For the component that shows the answer: stores it on the device, and refreshes an old one in the background, at
 * once and whenever the player or the network comes back.
 */
export function useStoredQueryUpkeep<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables> | undefined,
): void {
  useEffect(() => {
    if (!stored) return undefined;
    const refreshOldAnswer = () => {
      // The request chain reports the failure. What is shown stays, and the next return retries.
      if (!isStoredQueryValid(stored, wantedSince)) refreshQuery(stored).catch(() => {});
    };
    // Renders the page first.
    const cancel = lifecycle.whenIdle(() => {
      persistQuery(stored);
      refreshOldAnswer();
    }, IDLE_WITHIN_MS);
    const stopAsking = onAskAgain(refreshOldAnswer);
    return () => {
      cancel();
      stopAsking();
    };
  }, [stored]);
}
