import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { parseDate } from '@/shared/lib/dates';
import { askAfter, serverNow } from '@/shared/session';

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What is left until then: "2d 03:04:05", "00:00:59"; null when that is past. */
export function calculateFormattedCountdown(date: Date, now = serverNow()): string | null {
  const left = date.getTime() - now;
  // Not a number for an invalid date.
  if (!(left > 0)) return null;
  const seconds = Math.floor(left / 1_000);
  const days = Math.floor(seconds / 86_400);
  const time = [(seconds % 86_400) / 3_600, (seconds % 3_600) / 60, seconds % 60].map(twoDigits).join(':');
  return days > 0 ? `${days}d ${time}` : time;
}

/**
 * The time left until the target, updated every second. `onExpire` reloads when it has passed, and again while the
 * target stays the same. It is called for one countdown only, and only if that was seen running: a server that keeps
 * sending targets a few seconds away would otherwise cause an endless loop.
 */
export function useCountdown(target: string | null | undefined, onExpire?: () => void): string | null {
  const [text, setText] = useState<string | null>(null);
  const hasExpired = useRef(false);
  const expire = useEffectEvent(() => {
    hasExpired.current = true;
    onExpire?.();
  });

  // A layout effect, so that the card is never painted without its time.
  useLayoutEffect(() => {
    const date = parseDate(target);
    const show = () => {
      const next = date ? calculateFormattedCountdown(date) : null;
      setText(next);
      return next !== null;
    };
    if (!target) hasExpired.current = false;
    if (!date || !show()) return undefined;
    const timer = setInterval(() => {
      if (!show()) clearInterval(timer);
    }, 1_000);
    const stopAsking = hasExpired.current ? undefined : askAfter(date.getTime(), expire);
    return () => {
      clearInterval(timer);
      stopAsking?.();
    };
  }, [target]);

  return text;
}
