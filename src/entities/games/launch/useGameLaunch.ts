import { useApolloClient } from '@apollo/client/react';
import { useAuth, useSessionPage } from '@/entities/session';
import { isHttpUrl } from '@/shared/lib/urls';
import { network } from '@/shared/platform/network';
import { OfflineError } from '@/shared/submission';
import { getLaunchAdapter, type LaunchRequest, type LaunchResult } from './launchAdapters';
import { replaceUrlDomain } from './replaceUrlDomain';

/** Launches games of one aggregator. Their addresses give access to the player's money. */
export function useGameLaunch(aggregator: string | null | undefined) {
  const client = useApolloClient();
  const { document, buildVariables, extractResult, hasDemoMode } = getLaunchAdapter(aggregator);
  const { page, loading, error, load, fail } = useSessionPage<LaunchResult>();

  /** Never fails: what went wrong is in `error`. */
  const launch = (request: LaunchRequest): Promise<void> =>
    load(async () => {
      if (request.isDemo && useAuth.getState().isAuth && !hasDemoMode)
        throw new Error('This game has no demo');
      if (await network.isCutOff()) throw new OfflineError();
      const { data } = await client.mutate({
        mutation: document,
        variables: buildVariables(request),
        // The address is a secret of this session and must not be cached.
        fetchPolicy: 'no-cache',
      });
      const { gameHtml, gameUrl = '' } = extractResult(data ?? {});
      if (gameHtml) return { gameHtml };
      if (!isHttpUrl(gameUrl)) throw new Error('The launch names no page');
      return { gameUrl: replaceUrlDomain(gameUrl, request.proxyOrigin) };
    });

  return { launch, loading, error, fail, ...page };
}
