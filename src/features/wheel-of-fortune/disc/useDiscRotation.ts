import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { normalizeRotation, settleRotation } from './rotation';

const FREE_TURN_MS = 700;
const SETTLE_EASING = Easing.bezier(0.12, 0.62, 0.16, 1);

export type DiscMotion = {
  /** A spin has no result yet. */
  spinning: boolean;
  /** The sector that the server has chosen; undefined while the disc keeps turning. */
  targetSectorIndex: number | undefined;
  sectorCount: number;
  /** How long the disc takes to stop. */
  durationMs: number;
  onSettled: () => void;
};

/**
 * The disc's rotation as a style. Each motion starts on the animation thread, from the disc's angle there: started
 * from the JavaScript thread, it would jump back. With reduced motion the disc stops at once.
 */
export function useDiscRotation(motion: DiscMotion) {
  const { spinning, targetSectorIndex: target, sectorCount, durationMs, onSettled } = motion;
  const rotation = useSharedValue(0);
  const isSettling = target !== undefined && sectorCount > 0;

  useEffect(() => {
    if (!spinning) cancelAnimation(rotation);
    else if (!isSettling) {
      scheduleOnUI(() => {
        'worklet';
        const start = normalizeRotation(rotation.get());
        rotation.set(start);
        rotation.set(
          withRepeat(withTiming(start + 360, { duration: FREE_TURN_MS, easing: Easing.linear }), -1),
        );
      });
    }
  }, [spinning, isSettling, rotation]);

  useEffect(() => {
    if (!isSettling) return;
    scheduleOnUI(() => {
      'worklet';
      const start = normalizeRotation(rotation.get());
      rotation.set(start);
      rotation.set(
        withTiming(
          settleRotation(start, target, sectorCount),
          { duration: durationMs, easing: SETTLE_EASING },
          (finished) => {
            if (finished) scheduleOnRN(onSettled);
          },
        ),
      );
    });
  }, [isSettling, target, durationMs, sectorCount, onSettled, rotation]);

  return useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
}
