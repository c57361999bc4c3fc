import { useEffect } from 'react';
import { apolloClient, fetchFresh } from '@/shared/api';
import { poll } from '@/shared/lib/poll';
import { GetUserBonusDocument } from './api/bonus.federated';
import { BonusStatus, type StatusText } from './bonusStatus';

const INTERVAL_MS = 3_000;

type Watched = {
  /** The offer behind the bonus. */
  bonusId: number | null | undefined;
  /** The player's own bonus. */
  userBonusId: number | undefined;
  status: StatusText;
  isVisible: boolean;
};

/**
 * A game's provider may refuse free spins after the server has granted them. While the player looks at such a bonus
 * it is polled, and every list shows the refusal at once.
 */
export function useWatchBonusRejection({ bonusId, userBonusId, status, isVisible }: Watched): void {
  const isWatching = isVisible && status === BonusStatus.ACTIVE_FS;
  useEffect(() => {
    if (!isWatching || !bonusId || !userBonusId) return undefined;
    const stop = poll(async (isWanted) => {
      const answer = await fetchFresh(GetUserBonusDocument, { bonusId, userBonusId });
      if (!isWanted() || answer?.getUserBonus?.userBonus?.status !== BonusStatus.REJECTED_BY_PROVIDER) return;
      stop();
      const { cache } = apolloClient;
      cache.modify({
        id: cache.identify({ __typename: 'UserBonus', id: userBonusId }),
        fields: { status: () => BonusStatus.REJECTED_BY_PROVIDER },
      });
    }, INTERVAL_MS);
    return stop;
  }, [isWatching, bonusId, userBonusId]);
}
