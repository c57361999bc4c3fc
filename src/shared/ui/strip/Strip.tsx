import { useState } from 'react';
import { FlatList, type FlatListProps, useWindowDimensions } from 'react-native';

type Props<Item> = Omit<FlatListProps<Item>, 'horizontal' | 'onScroll'> & {
  /** The width of an item and the gap after it. */
  interval: number;
};

/**
 * A horizontal list. A page has dozens of them, so items outside the screen are rendered only once the strip is
 * scrolled.
 */
export function Strip<Item>({ interval, ...props }: Props<Item>) {
  const [hasMoved, setMoved] = useState(false);
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      // The visible items and one more.
      initialNumToRender={Math.ceil(useWindowDimensions().width / interval) + 1}
      onScroll={() => setMoved(true)}
      // The Tab key only reaches rendered items.
      onFocus={() => setMoved(true)}
      windowSize={hasMoved ? 5 : 1}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={16}
      {...props}
    />
  );
}
