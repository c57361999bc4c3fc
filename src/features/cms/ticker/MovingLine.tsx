import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useLaps } from '@/shared/lib/useLaps';
import { COLORS } from '@/shared/ui';

const MS_PER_POINT = 10;

type Props = { text: string; style: StyleProp<TextStyle>; barWidth: number; textWidth: number };

/** A module of its own: the bar is in the first frame, the animation library need not be. */
export function MovingLine({ text, style, barWidth, textWidth }: Props) {
  const distance = barWidth + textWidth;
  const laps = useLaps(distance * MS_PER_POINT);
  const track = useAnimatedStyle(() => ({
    transform: [{ translateX: barWidth - (laps.get() % 1) * distance }],
  }));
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
    <Animated.View style={[styles.track, { width: Math.ceil(textWidth) + 1 }, track]} testID="ticker.line">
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
