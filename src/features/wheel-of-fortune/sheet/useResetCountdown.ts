import { useEffect, useEffectEvent, useState } from 'react';
import { serverNow } from '@/shared/session';
import { timeOf } from '../model';

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Hours, minutes and seconds; days count as hours. Null when no time is left. */
export function formatRemaining(milliseconds: number): string | null {
  if (!(milliseconds > 0 && Number.isFinite(milliseconds))) return null;
  const seconds = Math.floor(milliseconds / 1_000);
  return [seconds / 3_600, (seconds % 3_600) / 60, seconds % 60].map(twoDigits).join(':');
}

const remainingUntil = (resetAt: string | null | undefined) => formatRemaining(timeOf(resetAt) - serverNow());

/** The time until the player has new spins. `onZero` is called only when a running countdown ends. */
export function useResetCountdown(resetAt: string | null | undefined, onZero: () => void): string | null {
  const [text, setText] = useState(() => remainingUntil(resetAt));
  const end = useEffectEvent(onZero);
  useEffect(() => {
    const first = remainingUntil(resetAt);
    setText(first);
    if (!first) return undefined;
    const timer = setInterval(() => {
      const next = remainingUntil(resetAt);
      setText(next);
      if (next) return;
      clearInterval(timer);
      end();
    }, 1_000);
    return () => clearInterval(timer);
  }, [resetAt]);
  return text;
}
