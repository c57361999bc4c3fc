import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { GetRegistrationAgreementsDocument, GetResponsibleGamingDocument } from './api/appConfig.federated';
import { type RemoteAppConfig, readAppConfig, useAppConfig } from './useAppConfig';

const QUERIES = {
  registrationAgreements: GetRegistrationAgreementsDocument,
  responsibleGaming: GetResponsibleGamingDocument,
};

const hasGap = (part: RemoteAppConfig[keyof typeof QUERIES]): boolean =>
  !part || (typeof part === 'object' && Object.values(part).includes(null));

/**
 * The configuration is used even if the server could not read a part of it, and such a part looks like one that the
 * market does not have. For a part that must be known, this requests it alone and returns whether it is still loading
 * or has failed. A failure stays until the server has answered.
 */
export function useConfigGap(part: keyof typeof QUERIES): 'loading' | 'failed' | undefined {
  const { config } = useAppConfig();
  const skip = !config || !hasGap(config[part]);
  const { data, loading, error } = useQuery<object>(QUERIES[part], { skip, fetchPolicy: 'network-only' });
  const [hasFailed, setFailed] = useState(false);
  const isKnown = skip || !loading;
  const isFailure = !skip && (!!error || !readAppConfig(data as Parameters<typeof readAppConfig>[0]));
  if (isKnown && hasFailed !== isFailure) setFailed(isFailure);

  if (isKnown ? isFailure : hasFailed) return 'failed';
  return isKnown ? undefined : 'loading';
}
