import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { useScreenFocus } from './useScreenFocus';

/**
 * Drives something that moves without end: the fraction of the value is its place in the lap. It stands still while
 * another screen is in front, and goes on from there.
 */
export function useLaps(lapMs: number): SharedValue<number> {
  const laps = useSharedValue(0);
  const isInFront = useScreenFocus();
  useEffect(() => {
    if (!isInFront) return undefined;
    // Start and stop both wait in line for the animation thread, so that neither overtakes the other.
    scheduleOnUI(() => {
      'worklet';
      laps.set(withRepeat(withTiming(laps.get() + 1, { duration: lapMs, easing: Easing.linear }), -1));
    });
    return () => scheduleOnUI(cancelAnimation, laps);
  }, [isInFront, lapMs, laps]);
  return laps;
}
