import { useEffect, useEffectEvent } from 'react';
import type { ActiveUserBonus } from '@/entities/bonus';
import { askAfter, serverNow } from '@/shared/session';
import { getDepositDeadline } from './depositBonus';

/** Reloads the bonuses whenever one of them ends, so that it is neither offered nor sent any longer. */
export function useBonusEnds(bonuses: readonly ActiveUserBonus[], reload: () => void): void {
  const ends = bonuses.map(getDepositDeadline).join();
  const ask = useEffectEvent(reload);
  useEffect(() => {
    const coming = ends
      .split(',')
      .map(Number)
      .filter((end) => end > serverNow());
    const stops = coming.map((end) => askAfter(end, ask));
    return () => {
      for (const stop of stops) stop();
    };
  }, [ends]);
}
