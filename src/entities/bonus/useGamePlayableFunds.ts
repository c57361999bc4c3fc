import { useEffect, useEffectEvent, useState } from 'react';
import { apolloClient } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { poll } from '@/shared/lib/poll';
import { ActiveUserBonusesDocument } from './api/bonus.federated';
import { BonusStatus } from './bonusStatus';
import type { ActiveUserBonus } from './model';

const INTERVAL_MS = 5_000;

type Options = {
  gameId: number | null | undefined;
  /** Bonus money may not be played in this game. */
  excludeFromBonuses: boolean;
  enabled: boolean;
};

type Funds = {
  hasUsableBonus: boolean;
  hasFreeSpins: boolean;
  /** The server has answered: the other two are known. */
  resolved: boolean;
};

const unknown: Funds = { hasUsableBonus: false, hasFreeSpins: false, resolved: false };

function isPlayableIn(gameId: number, { blockBonusBalance, bonusBalance, casinoSettings }: ActiveUserBonus) {
  const games = casinoSettings?.games ?? [];
  return (
    !blockBonusBalance &&
    (bonusBalance?.amount ?? 0) > 0 &&
    (games.length === 0 || games.some((game) => game?.gameId === gameId))
  );
}

const hasSpinsIn = (gameId: number, { status, casinoSettings }: ActiveUserBonus) =>
  status === BonusStatus.ACTIVE_FS && !!casinoSettings?.freespinSettings?.gameIds?.includes(gameId);

/**
 * Whether a player without money of his own can still play the game with a bonus. Polls until he can't; then it stops
 * until the caller disables and enables it again.
 */
export function useGamePlayableFunds({ gameId, excludeFromBonuses, enabled }: Options): Funds {
  const [funds, setFunds] = useState(unknown);
  const isOver = funds.resolved && !funds.hasUsableBonus && !funds.hasFreeSpins;
  const isFollowing = enabled && !!gameId && !isOver;

  const receive = useEffectEvent((bonuses: ActiveUserBonus[]) => {
    if (!gameId) return;
    setFunds({
      hasUsableBonus: !excludeFromBonuses && bonuses.some((bonus) => isPlayableIn(gameId, bonus)),
      hasFreeSpins: bonuses.some((bonus) => hasSpinsIn(gameId, bonus)),
      resolved: true,
    });
  });

  useEffect(() => {
    if (!isFollowing) return undefined;
    return poll(
      async (isWanted) => {
        // Not cached: other readers must not re-render every few seconds.
        const { data } = await apolloClient.query({
          query: ActiveUserBonusesDocument,
          fetchPolicy: 'no-cache',
        });
        if (isWanted() && data) receive(keepGood(data.activeUserBonuses?.userBonuses));
      },
      INTERVAL_MS,
      { atOnce: true },
    );
  }, [isFollowing]);

  useEffect(() => (enabled ? () => setFunds(unknown) : undefined), [enabled]);
  return funds;
}
