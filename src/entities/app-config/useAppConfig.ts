import { NetworkStatus } from '@apollo/client';
import { useState } from 'react';
import { apolloClient, useLaterQuery } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { GetAppConfigDocument } from './api/appConfig.federated';
import { PaymentsCountry } from './country';

type Answer = DocumentType<typeof GetAppConfigDocument>;

/** What the server switches and sets for this market. */
export type RemoteAppConfig = NonNullable<NonNullable<Answer['getAppConfig']>['data']>;

/** Without `success` the data is ignored. */
export const readAppConfig = (answer: Answer | undefined): RemoteAppConfig | undefined =>
  (answer?.getAppConfig?.success && answer.getAppConfig.data) || undefined;

/** The one reader of the configuration: all its users share one cached answer and one request. */
export function useAppConfig() {
  const { data, error, networkStatus, refetch } = useLaterQuery(GetAppConfigDocument, {
    errorPolicy: 'all',
    context: { needsAnswer: true },
  });
  return {
    // A failed refetch returns its error without the previous data.
    config: readAppConfig(data) ?? (error && getAppConfig()),
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.refetch,
    error,
    refetch,
  };
}

/** True once the first request has ended, with or without a configuration. */
export function useIsAppConfigSettled(): boolean {
  const { config, loading } = useAppConfig();
  const [isSettled, setSettled] = useState(false);
  if (!isSettled && (config || !loading)) setSettled(true);
  return isSettled;
}

/** The configuration in the cache, for event handlers. */
export const getAppConfig = (): RemoteAppConfig | undefined =>
  readAppConfig(apolloClient.readQuery({ query: GetAppConfigDocument }) ?? undefined);

export const useIsIndiaInstance = (): boolean =>
  useAppConfig().config?.country?.iso === PaymentsCountry.India;

export const useIsExchangeEnabled = (): boolean => useAppConfig().config?.ziveExchange === true;
