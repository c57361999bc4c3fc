import { useEffect, useEffectEvent } from 'react';
import { isSerbiaCountry, useAppConfig, useIsAppConfigSettled } from '@/entities/app-config';
import { useCurrency } from '@/entities/profile';
import { useAuth, useSessionPage } from '@/entities/session';
import { apolloClient } from '@/shared/api';
import { isHttpUrl } from '@/shared/lib/urls';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { GetGuestSportsbookUrlDocument, GetSportsbookSessionDocument } from '../api/sportsbook.federated';

/** Not cached: the address gives access to the player's money. */
const fetchPolicy = 'no-cache';

async function fetchSession(language: string, currency: string) {
  const variables = { language, currency };
  const { data } = await apolloClient.query({ query: GetSportsbookSessionDocument, variables, fetchPolicy });
  return data?.getSportsbookSession;
}

async function fetchGuestPage(language: string) {
  const variables = { language };
  const { data } = await apolloClient.query({ query: GetGuestSportsbookUrlDocument, variables, fetchPolicy });
  return data?.getGuestSportsbookUrl;
}

/**
 * The sportsbook's address for the present player or visitor. Each request gives a new page; while one is running
 * there is none, so that an expired address never loads again.
 */
export function useArdentixSession() {
  const { config } = useAppConfig();
  const currency = useCurrency();
  const epoch = useAuth((state) => state.epoch);
  const { page, loading, error, load, fail } = useSessionPage<string>();

  const request = (quiet: boolean) =>
    load(async () => {
      const language = isSerbiaCountry(config?.country?.iso) ? 'sr' : 'en';
      const isAuth = useAuth.getState().isAuth;
      const answer = await (isAuth ? fetchSession(language, currency) : fetchGuestPage(language));
      const address = answer?.iframeUrl ?? '';
      if (!isHttpUrl(address)) throw new Error('The sportsbook names no page');
      return address;
    }, quiet);
  const refetch = () => request(false);
  const start = useEffectEvent(refetch);
  // Language and currency come from the configuration. Later changes do not reload the page.
  const canStart = useIsAppConfigSettled();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever signs in gets a page of his own
  useEffect(() => {
    if (canStart) void start();
  }, [canStart, epoch]);
  useAskAgain(!!error && !loading, () => request(true));
  return { address: page, error, refetch, fail };
}
