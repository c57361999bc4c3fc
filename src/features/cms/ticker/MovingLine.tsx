import { useEffect } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { COLORS } from '@/shared/ui';

const MS_PER_POINT = 10;

type Props = { text: string; style: StyleProp<TextStyle>; barWidth: number; textWidth: number };

/** A module of its own: the bar is in the first frame, the animation library need not be. */
export function MovingLine({ text, style, barWidth, textWidth }: Props) {
  const offset = useSharedValue(barWidth);

  useEffect(() => {
    const duration = (barWidth + textWidth) * MS_PER_POINT;
    offset.set(barWidth);
    offset.set(withRepeat(withTiming(-textWidth, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(offset);
  }, [barWidth, textWidth, offset]);

  const track = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // With reduced motion the player scrolls the line himself.
  if (useReducedMotion()) {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.still}
        contentContainerStyle={styles.stillText}
      >
        <Text style={style}>{text}</Text>
      </ScrollView>
    );
  }
  return (
    <Animated.View style={[styles.track, { width: Math.ceil(textWidth) + 1 }, track]}>
      <Text numberOfLines={1} style={style}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  still: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.Background.Card },
  stillText: { paddingHorizontal: 16 },
  track: { position: 'absolute', left: 0 },
});
