import { useEffect, useEffectEvent } from 'react';
import { onAskAgain } from './askAgain';

/** Retries a failed request whenever that may help. For requests that are no queries; see `askAgain`. */
export function useAskAgain(hasFailed: boolean, retry: () => void): void {
  const tryAgain = useEffectEvent(retry);
  useEffect(() => (hasFailed ? onAskAgain(() => tryAgain()) : undefined), [hasFailed]);
}
