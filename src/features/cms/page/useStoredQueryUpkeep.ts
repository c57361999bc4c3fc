import type { OperationVariables } from '@apollo/client';
import { useEffect } from 'react';
import { isStoredQueryValid, persistQuery, refreshQuery, type StoredQuery } from '@/shared/api';
import { onAskAgain } from '@/shared/lib/askAgain';
import { lifecycle } from '@/shared/platform/lifecycle';

const IDLE_WITHIN_MS = 500;

/** Answers from before this moment count as old, whatever their age. */
let wantedSince = 0;

/** After a refresh or a change of player, queries that are off screen are refetched when they appear. */
export function outdateStoredAnswers(): void {
  wantedSince = Date.now();
}

/**
 * For the component that shows the answer: keeps it on the device, and has an old one asked for again behind the
 * content, at once and whenever the player or the network comes back.
 */
export function useStoredQueryUpkeep<TData, TVariables extends OperationVariables>(
  stored: StoredQuery<TData, TVariables> | undefined,
): void {
  useEffect(() => {
    if (!stored) return undefined;
    const refreshOldAnswer = () => {
      // The request chain reports the failure; what is shown stays, and the next return tries again.
      if (!isStoredQueryValid(stored, wantedSince)) refreshQuery(stored).catch(() => {});
    };
    // The page is drawn first.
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
