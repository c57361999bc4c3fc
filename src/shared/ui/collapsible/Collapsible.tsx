import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Props = {
  collapsed: boolean;
  /** The content has reached its full height. */
  onUnfolded?: () => void;
  children: ReactNode;
};

const DURATION_MS = 250;

/** Content that can be folded. Folded content is unmounted: it costs nothing and can't be reached by keyboard. */
export function Collapsible({ collapsed, onUnfolded, children }: Props) {
  const [isMounted, setMounted] = useState(!collapsed);
  if (!collapsed && !isMounted) setMounted(true);
  const contentHeight = useSharedValue(0);
  const openness = useSharedValue(collapsed ? 0 : 1);

  const settle = useEffectEvent(() => (collapsed ? setMounted(false) : onUnfolded?.()));
  useEffect(() => {
    openness.set(
      withTiming(collapsed ? 0 : 1, { duration: DURATION_MS }, (finished) => {
        if (finished) scheduleOnRN(settle);
      }),
    );
  }, [collapsed, openness]);

  const frame = useAnimatedStyle(() => ({ height: contentHeight.get() * openness.get() }));
  if (!isMounted) return null;
  return (
    <Animated.View style={[styles.frame, frame]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Out of the frame's flow, so that it keeps its own height while the frame grows.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
