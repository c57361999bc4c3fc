import { NetworkStatus } from '@apollo/client';
import { useState } from 'react';
import { apolloClient, useLaterQuery } from '@/shared/api';
import type { DocumentType } from '@/shared/api/federated';
import { GetAppConfigDocument } from './api/appConfig.federated';
import { PaymentsCountry } from './country';

type Answer = DocumentType<typeof GetAppConfigDocument>;

/** What the server switches and sets for this market. */
export type RemoteAppConfig = NonNullable<NonNullable<Answer['getAppConfig']>['data']>;

/** Data that comes without success is no configuration. */
export const readAppConfig = (answer: Answer | undefined): RemoteAppConfig | undefined =>
  (answer?.getAppConfig?.success && answer.getAppConfig.data) || undefined;

/** The one reader of the configuration: all its users share one cached answer and one request. */
export function useAppConfig() {
  const { data, error, networkStatus, refetch } = useLaterQuery(GetAppConfigDocument, { errorPolicy: 'all' });
  return {
    // A refetch that fails brings its error in place of what was known before.
    config: readAppConfig(data) ?? (error && getAppConfig()),
    loading: networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.refetch,
    error,
    refetch,
  };
}

/** The first request has ended, with a configuration or without; never false again. */
export function useIsAppConfigSettled(): boolean {
  const { config, loading } = useAppConfig();
  const [isSettled, setSettled] = useState(false);
  if (!isSettled && (config || !loading)) setSettled(true);
  return isSettled;
}

/** The configuration as it is known at this moment, for what happens at a press. */
export const getAppConfig = (): RemoteAppConfig | undefined =>
  readAppConfig(apolloClient.readQuery({ query: GetAppConfigDocument }) ?? undefined);

export const useIsIndiaInstance = (): boolean =>
  useAppConfig().config?.country?.iso === PaymentsCountry.India;

export const useIsExchangeEnabled = (): boolean => useAppConfig().config?.ziveExchange === true;
