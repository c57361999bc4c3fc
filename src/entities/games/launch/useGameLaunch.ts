import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useAuth } from '@/entities/session';
import { getLaunchAdapter, type LaunchRequest } from './launchAdapters';

type Launch = { epoch: number; loading: boolean; answer?: object; error?: unknown };

/**
 * Launches games of one aggregator. The newest launch wins, and its page goes with the session that it was made for:
 * its address plays for that player's money.
 */
export function useGameLaunch(aggregator: string | null | undefined) {
  const client = useApolloClient();
  const epoch = useAuth((state) => state.epoch);
  const [newest, setNewest] = useState<Launch>();
  const { document, buildVariables, extractResult, hasDemoMode } = getLaunchAdapter(aggregator);

  /** Never fails: what went wrong is in `error`. */
  const launch = async (request: LaunchRequest): Promise<void> => {
    const session = useAuth.getState();
    const started: Launch = { epoch: session.epoch, loading: true };
    setNewest(started);
    const finish = (outcome: Partial<Launch>) =>
      setNewest((present) => (present === started ? { ...started, loading: false, ...outcome } : present));

    if (request.isDemo && session.isAuth && !hasDemoMode)
      return finish({ error: new Error('This game has no demo') });
    try {
      const { data } = await client.mutate({
        mutation: document,
        variables: buildVariables(request),
        // The address is a secret of this session: it stays out of the cache.
        fetchPolicy: 'no-cache',
      });
      finish({ answer: data });
    } catch (error) {
      finish({ error });
    }
  };

  const { loading = false, answer, error } = newest?.epoch === epoch ? newest : {};
  return { launch, loading, error, ...(answer && extractResult(answer)) };
}
