import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSkeletonAnimation } from './SkeletonProvider';
import type { PulsingViewProps } from './types';

const HALF_MS = 800;

/** The browser animates without the script. A block that comes later joins in where the others are. */
export function PulsingView({ shape, style, children }: PulsingViewProps) {
  const isPulsing = useSkeletonAnimation() && StyleSheet.flatten(style)?.opacity === undefined;
  const [inStep] = useState(() => cssOnly({ animationDelay: `${-(performance.now() % (2 * HALF_MS))}ms` }));
  return <View style={[shape, styles.still, isPulsing && [styles.pulse, inStep], style]}>{children}</View>;
}

/** React Native's types do not know what only browsers have. */
const cssOnly = (style: object) => style as ViewStyle;

const styles = StyleSheet.create({
  still: { opacity: 0.4 },
  pulse: cssOnly({
    animationKeyframes: [{ from: { opacity: 0.4 }, to: { opacity: 0.7 } }],
    animationDuration: `${HALF_MS}ms`,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  }),
});
