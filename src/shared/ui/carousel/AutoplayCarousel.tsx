import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { listKeys } from '@/shared/lib/listKeys';
import { useRowKeys } from '../focus/focusInPage';

type Props<Item> = {
  items: Item[];
  keyOf: (item: Item, index: number) => string;
  /**
   * Screen readers only see the current item, so only that one can have the keyboard focus: pass `tabIndex` to what
   * can be pressed.
   */
  renderItem: (item: Item, tabIndex: 0 | -1) => ReactElement;
  /** The width of an item and the gap after it. */
  itemSize: number;
  height: number;
  /** Where the first item begins; items that leave scroll on to the edge of the screen. */
  inset?: number;
  /** How long an item is shown before the next one. */
  intervalMs: number;
  /** Whether the items advance by themselves: only while they are visible. */
  isActive: boolean;
};

const SLIDE = { type: 'timing', duration: 600, easing: Easing.inOut(Easing.cubic) } as const;

/**
 * An endless carousel, as wide as the screen, that advances by itself and can be swiped. Items that all fit on the
 * screen stand still.
 */
export function AutoplayCarousel<Item>(props: Props<Item>) {
  const { width } = useWindowDimensions();
  const { items, itemSize, inset = 0 } = props;
  return inset + items.length * itemSize <= width ? <StandingRow {...props} /> : <EndlessRow {...props} />;
}

function StandingRow<Item>({ items, keyOf, renderItem, itemSize, height, inset }: Props<Item>) {
  const keys = listKeys(items.map(keyOf));
  return (
    <View style={[styles.row, { height, marginLeft: inset }]}>
      {items.map((item, index) => (
        <View key={keys[index]} style={{ width: itemSize }}>
          {renderItem(item, 0)}
        </View>
      ))}
    </View>
  );
}

function EndlessRow<Item>(props: Props<Item>) {
  const { items, keyOf, renderItem, itemSize, height, inset = 0, intervalMs, isActive } = props;
  const { width } = useWindowDimensions();
  const keys = listKeys(items.map(keyOf));
  const [current, setCurrent] = useState(0);
  const [hasFocus, setFocus] = useState(false);
  const carousel = useRef<CarouselRef>(null);
  const row = useRowKeys(current, carousel);
  // An item that leaves on one side enters on the other: without copies, a few items would leave a tablet half empty.
  const copies = Math.ceil((2 * width) / (items.length * itemSize));
  return (
    <View ref={row} onFocus={() => setFocus(true)} onBlur={() => setFocus(false)}>
      <Carousel
        ref={carousel}
        data={Array.from({ length: copies }, () => items).flat()}
        keyExtractor={(_item, index) => `${Math.floor(index / items.length)}/${keys[index % items.length]}`}
        renderItem={({ item, index }) => renderItem(item, index === current ? 0 : -1)}
        onSnapToItem={setCurrent}
        loop
        autoplay={isActive && !hasFocus}
        autoplayInterval={intervalMs}
        animation={SLIDE}
        itemSize={itemSize}
        renderWindowSize={Math.max(5, Math.ceil(width / itemSize) + 2)}
        style={{ width, height, marginLeft: inset, overflow: 'visible' }}
        contentContainerStyle={{ overflow: 'visible' }}
        // Vertical gestures scroll the page.
        onConfigurePanGesture={(gesture) => {
          gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
          gesture.config.touchAction = 'pan-y';
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
