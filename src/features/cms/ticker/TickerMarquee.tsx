import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS, Gradient, TextWidth, Typography } from '@/shared/ui';

const MS_PER_POINT = 10;

type Props = { text: string; color: string };

/** One line that crosses the bar from right to left, over and over. */
export function TickerMarquee({ text, color }: Props) {
  const [barWidth, setBarWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const isMeasured = barWidth > 0 && textWidth > 0;
  const offset = useSharedValue(0);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!isMeasured) return undefined;
    const duration = (barWidth + textWidth) * MS_PER_POINT;
    offset.set(barWidth);
    offset.set(withRepeat(withTiming(-textWidth, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(offset);
  }, [isMeasured, barWidth, textWidth, offset]);

  const track = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // Whoever wants less motion moves the line himself.
  if (isStill) {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.still}
      >
        <Text style={[styles.text, { color }]}>{text}</Text>
      </ScrollView>
    );
  }
  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
      <TextWidth text={text} style={styles.text} onWidth={setTextWidth} />
      <Gradient
        colors={[COLORS.Background.Main, COLORS.Background.MainTransparent]}
        style={[styles.fade, styles.start]}
      />
      <Gradient
        colors={[COLORS.Background.MainTransparent, COLORS.Background.Main]}
        style={[styles.fade, styles.end]}
      />
      {isMeasured && (
        <Animated.View style={[styles.track, { width: Math.ceil(textWidth) + 1 }, track]}>
          <Text numberOfLines={1} style={[styles.text, { color }]}>
            {text}
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

const HEIGHT = 32;

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    height: HEIGHT,
    marginBottom: 16,
    overflow: 'hidden',
    backgroundColor: COLORS.Background.Card,
  },
  still: { paddingHorizontal: 16 },
  text: { ...Typography.ButtonSmallRegular, lineHeight: HEIGHT },
  track: { position: 'absolute', left: 0 },
  fade: { position: 'absolute', width: 40, height: HEIGHT, pointerEvents: 'none' },
  start: { left: 0 },
  end: { right: 0 },
});
