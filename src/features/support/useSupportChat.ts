import { useEffect, useState } from 'react';
import { useAppConfig } from '@/entities/app-config';
import { isOffline } from '@/shared/api';
import { network } from '@/shared/platform/network';
import { checkWidgetHostReachable } from './widget';

type ChatState = 'loading' | 'ready' | 'error';

/** How long the chat may take to load once its host has answered. */
export const SUPPORT_CHAT_LOADING_TIMEOUT_MS = 15_000;

/** Only a chat that is loading can become ready or time out. */
const settle =
  (outcome: ChatState) =>
  (state: ChatState): ChatState =>
    state === 'loading' ? outcome : state;

/** Whether the chat is loading, ready or unavailable. A running chat stays when the network is lost. */
export function useSupportChat() {
  const { config, loading: isConfigLoading, refetch } = useAppConfig();
  const widgetScript = config?.zendeskScript;
  const [state, setState] = useState<ChatState>('loading');
  // Each attempt loads a new page.
  const [attempt, setAttempt] = useState(0);

  useEffect(
    () =>
      network.subscribe((reading) => {
        if (isOffline(reading)) setState(settle('error'));
      }),
    [],
  );

  const isAwaited = state === 'loading' && !isConfigLoading;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt is checked anew
  useEffect(() => {
    if (!isAwaited || !widgetScript) return undefined;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const fail = () => {
      if (isCurrent) setState(settle('error'));
    };
    const check = async () => {
      const canLoad = !isOffline(await network.refresh()) && (await checkWidgetHostReachable(widgetScript));
      if (!canLoad) fail();
      else if (isCurrent) timer = setTimeout(fail, SUPPORT_CHAT_LOADING_TIMEOUT_MS);
    };
    check().catch(fail);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isAwaited, widgetScript, attempt]);

  return {
    state: widgetScript || isConfigLoading ? state : 'error',
    widgetScript,
    attempt,
    onReady: () => setState(settle('ready')),
    onError: () => setState('error'),
    retry() {
      setState('loading');
      setAttempt(attempt + 1);
      if (!widgetScript) refetch().catch(() => {});
    },
  };
}
