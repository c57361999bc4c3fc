import { useEffect, useEffectEvent, useState } from 'react';
import { useGap } from '@/shared/api';
import { GetAppConfigDocument } from './api/appConfig.federated';
import { type RemoteAppConfig, useAppConfig } from './useAppConfig';

/** Tells whether the server could not fill a field of the configuration. */
export const useIsConfigGap = () => useGap(GetAppConfigDocument);

/**
 * The configuration is used even if the server could not fill a part of it, and such a part looks like one that the
 * market does not have. For a part that must be known, this asks for the configuration once more and returns whether
 * that is still loading or has failed.
 */
export function useConfigGap(part: keyof RemoteAppConfig): 'loading' | 'failed' | undefined {
  const { refetch } = useAppConfig();
  const isMissing = useIsConfigGap()(part);
  const [hasAsked, setAsked] = useState(false);

  const ask = useEffectEvent(async () => {
    await refetch().catch(() => {});
    setAsked(true);
  });
  useEffect(() => {
    if (isMissing) void ask();
  }, [isMissing]);

  if (!isMissing) return undefined;
  return hasAsked ? 'failed' : 'loading';
}
