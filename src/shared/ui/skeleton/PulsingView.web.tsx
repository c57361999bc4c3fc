import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSkeletonAnimation } from './SkeletonProvider';
import type { PulsingViewProps } from './types';

/** The browser animates it without JavaScript. All animations start at the same time origin, so they stay in sync. */
export function PulsingView({ shape, style, children }: PulsingViewProps) {
  const isPulsing = useSkeletonAnimation() && StyleSheet.flatten(style)?.opacity === undefined;
  const view = useRef<View>(null);
  useEffect(() => {
    if (!isPulsing) return;
    const element = view.current as Element | null;
    for (const pulse of element?.getAnimations() ?? []) pulse.startTime = 0;
  }, [isPulsing]);
  return (
    <View ref={view} style={[shape, styles.still, isPulsing && styles.pulse, style]}>
      {children}
    </View>
  );
}

/** React Native's types lack CSS properties of browsers. */
const cssOnly = (style: object) => style as ViewStyle;

const styles = StyleSheet.create({
  still: { opacity: 0.4 },
  pulse: cssOnly({
    animationKeyframes: [{ from: { opacity: 0.4 }, to: { opacity: 0.7 } }],
    animationDuration: '800ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  }),
});
