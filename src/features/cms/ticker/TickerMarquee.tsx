import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS, Gradient, TextWidth, Typography } from '@/shared/ui';
import { MovingLine } from './MovingLine';

type Props = { text: string; color: string };

/** One line that crosses the bar from right to left, over and over. */
export function TickerMarquee({ text, color }: Props) {
  const [barWidth, setBarWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  return (
    <View
      style={[styles.bar, { height: HEIGHT * fontScale }]}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
    >
      <TextWidth text={text} style={lineText} onWidth={setTextWidth} />
      <Gradient
        colors={[COLORS.Background.Main, COLORS.Background.MainTransparent]}
        style={[styles.fade, styles.start]}
      />
      <Gradient
        colors={[COLORS.Background.MainTransparent, COLORS.Background.Main]}
        style={[styles.fade, styles.end]}
      />
      {barWidth > 0 && textWidth > 0 && (
        <MovingLine
          // Another width starts from the right edge.
          key={`${barWidth}/${textWidth}`}
          text={text}
          style={[lineText, { color }]}
          barWidth={barWidth}
          textWidth={textWidth}
        />
      )}
    </View>
  );
}

const HEIGHT = 32;

const lineText = { ...Typography.ButtonSmallRegular, lineHeight: HEIGHT };

const styles = StyleSheet.create({
  bar: { marginBottom: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Card },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 40, pointerEvents: 'none' },
  start: { left: 0 },
  end: { right: 0 },
});
