import { useEffect, useEffectEvent, useState } from 'react';
import { lifecycle } from '@/shared/platform/lifecycle';

const endOf = (seconds: number) => Date.now() + seconds * 1000;

/**
 * A countdown in whole seconds. It pauses in the background and catches up on return, because the code that it counts
 * for expires meanwhile. `onEnd` is called whenever it reaches its end.
 */
export function useTimer(seconds: number, intervalMs = 1000, onEnd?: () => void) {
  const [counter, setCounter] = useState(seconds);
  const [endsAt, setEndsAt] = useState(() => endOf(seconds));
  const [isAway, setIsAway] = useState(() => lifecycle.current() !== 'active');
  const isOver = counter <= 0;

  useEffect(
    () =>
      lifecycle.subscribe((state) => {
        setIsAway(state !== 'active');
        if (state === 'active') setCounter(Math.max(0, Math.round((endsAt - Date.now()) / 1000)));
      }),
    [endsAt],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new end begins a new first step
  useEffect(() => {
    if (isAway || isOver) return;
    const steps = setInterval(() => setCounter((left) => Math.max(0, left - 1)), intervalMs);
    return () => clearInterval(steps);
  }, [isAway, isOver, intervalMs, endsAt]);

  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  const resetTimer = () => {
    setCounter(seconds);
    setEndsAt(endOf(seconds));
  };
  return { counter, resetTimer };
}

/** Minutes within the hour and seconds: "3:00", "0:05". */
export const timeFormatter = (seconds: number): string =>
  `${Math.floor((seconds % 3600) / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
