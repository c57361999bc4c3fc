import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { parseDate } from '@/shared/lib/dates';
import { serverNow } from '@/shared/session';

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
 * The time left until the target, updated every second. `onExpire` is called once, and only for a countdown that was
 * seen running: a server that keeps sending targets a few seconds away would otherwise be asked in an endless loop.
 */
export function useCountdown(target: string | null | undefined, onExpire?: () => void): string | null {
  const [text, setText] = useState<string | null>(null);
  const hasExpired = useRef(false);
  const expire = useEffectEvent(() => {
    if (!hasExpired.current) onExpire?.();
    hasExpired.current = true;
  });

  // A layout effect, so that no card is drawn without its time first.
  useLayoutEffect(() => {
    const date = parseDate(target);
    const show = () => {
      const next = date ? calculateFormattedCountdown(date) : null;
      setText(next);
      return next !== null;
    };
    if (!target) hasExpired.current = false;
    if (!show()) return undefined;
    const timer = setInterval(() => {
      if (show()) return;
      clearInterval(timer);
      expire();
    }, 1_000);
    return () => clearInterval(timer);
  }, [target]);

  return text;
}
