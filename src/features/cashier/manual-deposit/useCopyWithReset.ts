import { useEffect, useState } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

const RESET_MS = 2_000;

/** Which value was copied last, for two seconds in which the player can see it. */
export function useCopyWithReset() {
  const [copiedValue, setCopiedValue] = useState<string>();
  const [mark] = useState(() => createMark(() => setCopiedValue(undefined)));

  useEffect(() => {
    const stop = lifecycle.subscribe((state) => (state === 'active' ? mark.resume() : mark.pause()));
    return () => {
      stop();
      mark.pause();
    };
  }, [mark]);

  return {
    copiedValue,
    setCopied(value: string) {
      setCopiedValue(value);
      mark.start();
    },
  };
}

/** A timeout that can be paused. */
function createMark(end: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let startedAt = 0;
  let left = 0;

  const run = (ms: number) => {
    clearTimeout(timer);
    startedAt = Date.now();
    left = ms;
    timer = setTimeout(() => {
      timer = undefined;
      left = 0;
      end();
    }, ms);
  };

  return {
    start: () => run(RESET_MS),
    pause() {
      if (timer === undefined) return;
      clearTimeout(timer);
      timer = undefined;
      left = Math.max(1, left - (Date.now() - startedAt));
    },
    resume() {
      if (timer === undefined && left > 0) run(left);
    },
  };
}
