import { useState } from 'react';
import { FlatList, type FlatListProps, useWindowDimensions } from 'react-native';

type Props<Item> = Omit<FlatListProps<Item>, 'horizontal' | 'onScroll'> & {
  /** The width of an item with the space beside it. */
  interval: number;
};

/** A list that scrolls sideways. A page holds dozens: only one that moves draws what is off the screen. */
export function Strip<Item>({ interval, ...props }: Props<Item>) {
  const [hasMoved, setMoved] = useState(false);
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      // Those in sight and the next one.
      initialNumToRender={Math.ceil(useWindowDimensions().width / interval) + 1}
      onScroll={() => setMoved(true)}
      // The Tab key goes on to what is drawn.
      onFocus={() => setMoved(true)}
      windowSize={hasMoved ? 5 : 1}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={16}
      {...props}
    />
  );
}
