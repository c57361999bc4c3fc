import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/**
 * One animation for every placeholder on screen, from 0 to 1 and back. It runs on the animation thread, so it never
 * re-renders a component, and it pauses while no placeholder is mounted.
 */
type Pulse = { value: SharedValue<number>; join: () => () => void };

const PulseContext = createContext<Pulse | null>(null);

export function SkeletonProvider({ children }: { children: ReactNode }) {
  const value = useSharedValue(0);
  const [pulse] = useState(() => createPulse(value));
  return <PulseContext.Provider value={pulse}>{children}</PulseContext.Provider>;
}

function createPulse(value: SharedValue<number>): Pulse {
  let readers = 0;
  const join = () => {
    readers += 1;
    if (readers === 1) {
      value.set(0);
      value.set(withRepeat(withTiming(1, { duration: 800, easing: Easing.inOut(Easing.ease) }), -1, true));
    }
    return () => {
      readers -= 1;
      if (readers === 0) cancelAnimation(value);
    };
  };
  return { value, join };
}

/** Placeholders below don't pulse: nothing is loading. */
export function RestingSkeletons({ children }: { children: ReactNode }) {
  const value = useSharedValue(0);
  const [pulse] = useState<Pulse>(() => ({ value, join: () => () => {} }));
  return <PulseContext.Provider value={pulse}>{children}</PulseContext.Provider>;
}

/** The shared animation; it runs while at least one reader is mounted. */
export function useSkeletonAnimation(): SharedValue<number> {
  const pulse = useContext(PulseContext);
  if (!pulse) throw new Error('useSkeletonAnimation must be used within SkeletonProvider');
  useEffect(() => pulse.join(), [pulse]);
  return pulse.value;
}
