import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { snapping } from '../scroll';
import { COLORS, Typography } from '../theme';

export const ROW_HEIGHT = 40;

/** Rows rendered before and after the middle one; the others are empty space. */
const MARGIN_ROWS = 12;
const REST_MS = 120;

const snap = snapping({ interval: ROW_HEIGHT, direction: 'column' });

type Props = {
  count: number;
  selected: number;
  labelOf: (index: number) => string;
  onSelect: (index: number) => void;
  /** Height of the wheel; the selected row is in its middle. */
  height: number;
  /** Accessible name: what the column chooses. */
  label: string;
  flex?: number;
  testID?: string;
};

/**
 * One column of a wheel, made from a scroll view, because phones and browsers share no native wheel. A value counts
 * when the scrolling has paused, since the platforms report its end differently.
 */
export function WheelColumn({ count, selected, labelOf, onSelect, height, label, flex = 1, testID }: Props) {
  const scroll = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const resting = useRef(selected);
  const [middle, setMiddle] = useState(selected);
  const space = (height - ROW_HEIGHT) / 2;

  useEffect(() => () => clearTimeout(rest.current), []);
  useEffect(() => {
    if (resting.current === selected) return;
    resting.current = selected;
    scroll.current?.scrollTo({ y: selected * ROW_HEIGHT, animated: false });
    setMiddle(selected);
  }, [selected]);

  const settleAt = (index: number) => {
    resting.current = index;
    if (index !== selected) onSelect(index);
  };
  const onScroll = (offset: number) => {
    const index = Math.min(count - 1, Math.max(0, Math.round(offset / ROW_HEIGHT)));
    if (Math.abs(index - middle) >= MARGIN_ROWS / 3) setMiddle(index);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => settleAt(index), REST_MS);
  };
  const step = (by: number) => onSelect(Math.min(count - 1, Math.max(0, selected + by)));

  const first = Math.max(0, middle - MARGIN_ROWS);
  const last = Math.min(count, middle + MARGIN_ROWS + 1);
  return (
    <ScrollView
      ref={scroll}
      role="slider"
      accessible
      accessibilityLabel={label}
      accessibilityValue={{ text: labelOf(selected) }}
      // The same for browsers, where the arrow keys turn the column.
      aria-valuenow={selected}
      aria-valuetext={labelOf(selected)}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...snap.list}
      style={[snap.list.style, { height, flex }]}
      contentOffset={{ x: 0, y: selected * ROW_HEIGHT }}
      // Browsers ignore the initial offset.
      onLayout={() => scroll.current?.scrollTo({ y: resting.current * ROW_HEIGHT, animated: false })}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      testID={testID}
    >
      <View style={{ height: count * ROW_HEIGHT + 2 * space }}>
        {/* Browsers snap to elements, so each row has one, also while its text is not rendered. */}
        {snap.item &&
          Array.from({ length: count }, (_, index) => index * ROW_HEIGHT).map((top) => (
            <View key={top} style={[styles.rest, snap.item, { top }]} />
          ))}
        {Array.from({ length: last - first }, (_, position) => first + position).map((index) => (
          <View key={index} style={[styles.row, { top: space + index * ROW_HEIGHT }]}>
            <Text
              // A long month name in a large font shrinks instead of wrapping.
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.6}
              style={[styles.text, index === selected && styles.selected]}
            >
              {labelOf(index)}
            </Text>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rest: { position: 'absolute', width: 1, height: ROW_HEIGHT },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...Typography.TitleRegular, color: COLORS.Text.Disable },
  selected: { color: COLORS.Text.Primary },
});
