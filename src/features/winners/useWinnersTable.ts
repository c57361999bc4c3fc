import { useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { isOffline } from '@/shared/api';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { lifecycle } from '@/shared/platform/lifecycle';
import { network } from '@/shared/platform/network';
import { WinnersTableDocument, type WinnersTableRowFragmentDoc } from './api/winners.federated';

export type WinnersRow = DocumentType<typeof WinnersTableRowFragmentDoc>;
export type WinnersTableMode = VariablesOf<typeof WinnersTableDocument>['mode'];

export const WINNERS_TABLE_LIMIT = 10;
const WINNERS_MIN_POLL_INTERVAL_SECONDS = 10;

type Filter = {
  mode: WinnersTableMode;
  categorySlugs?: string[];
  /** Polling interval in seconds, from the CMS. */
  updateInterval?: number | null;
};

/** One of the server's lists of wins, polled while it may be visible. */
export function useWinnersTable({ mode, categorySlugs, updateInterval }: Filter) {
  const period = getEffectiveWinnersUpdateInterval(updateInterval);
  const skipPollAttempt = useShouldSkipWinnersPolling();
  const { data, loading, error, refetch } = useQuery(WinnersTableDocument, {
    variables: { mode, categorySlugs, limit: WINNERS_TABLE_LIMIT, updateInterval: period },
    fetchPolicy: 'cache-and-network',
    pollInterval: (period ?? 0) * 1_000,
    skipPollAttempt,
  });
  const answer = data?.winnersTable;
  return {
    rows: keepGood(answer?.items),
    currency: answer?.currency ?? '',
    isFirstLoad: loading && !answer,
    hasFailed: !loading && !answer && !!error,
    refetch,
  };
}

/** The polling interval in seconds; undefined for a table that is not polled. */
function getEffectiveWinnersUpdateInterval(seconds: number | null | undefined): number | undefined {
  return seconds ? Math.max(seconds, WINNERS_MIN_POLL_INTERVAL_SECONDS) : undefined;
}

/** No polling in the background or without a network. */
function useShouldSkipWinnersPolling(): () => boolean {
  const [watch] = useState(() => {
    let isCutOff = false;
    return {
      start: () =>
        network.subscribe((reading) => {
          isCutOff = isOffline(reading);
        }),
      shouldSkip: () => lifecycle.current() !== 'active' || isCutOff,
    };
  });
  useEffect(() => watch.start(), [watch]);
  return watch.shouldSkip;
}
