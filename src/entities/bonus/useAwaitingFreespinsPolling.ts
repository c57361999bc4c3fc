import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { poll } from '@/shared/lib/poll';
import { BonusStatus, type StatusText } from './bonusStatus';
import { reloadActiveUserBonuses } from './promoPage';

const INTERVAL_MS = 3_000;
const MAX_POLLS = 30;

type Standing = { id: number; status?: StatusText };

export const isAwaitingFreespins = ({ status }: Standing): boolean => status === BonusStatus.AWAITING_FS;

const awaitingIds = (bonuses: readonly Standing[]) => bonuses.filter(isAwaitingFreespins).map(({ id }) => id);

/** The shown bonuses that still wait for their free spins while the server has moved on. */
export function getOutdatedAwaitingKey(
  shown: readonly Standing[],
  onServer: readonly Standing[] | undefined,
): string {
  if (!onServer) return '';
  const stillAwaiting = new Set(awaitingIds(onServer));
  return awaitingIds(shown)
    .filter((id) => !stillAwaiting.has(id))
    .join();
}

type Options = {
  /** The player's bonuses as the screen shows them. */
  bonuses: readonly Standing[];
  /** Reloads that list. */
  reload: () => Promise<unknown>;
};

/** Polls bonuses whose free spins are being granted, for as long as that usually takes. */
export function useAwaitingFreespinsPolling({ bonuses, reload }: Options): void {
  const isFocused = useIsFocused();
  const awaitingKey = awaitingIds(bonuses).join();
  const isPolling = isFocused && awaitingKey !== '';
  const [onServer, setOnServer] = useState<readonly Standing[]>();
  const polls = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another bonus deserves the whole patience
  useEffect(() => {
    polls.current = 0;
  }, [isPolling, awaitingKey]);

  useEffect(() => {
    if (!isPolling) return undefined;
    const stop = poll(
      async (isWanted) => {
        if (polls.current > MAX_POLLS) return;
        polls.current += 1;
        const bonuses = await reloadActiveUserBonuses();
        if (isWanted()) setOnServer(bonuses);
      },
      INTERVAL_MS,
      { atOnce: true },
    );
    return () => {
      stop();
      setOnServer(undefined);
    };
  }, [isPolling]);

  const outdatedKey = getOutdatedAwaitingKey(bonuses, onServer);
  // A failed reload is not retried: the next change of the list or the next visit reloads it.
  const reloadQuietly = useEffectEvent(() => void reload().catch(() => {}));
  useEffect(() => {
    if (outdatedKey) reloadQuietly();
  }, [outdatedKey]);
}
