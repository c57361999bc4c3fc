import type { ScrollViewProps, ViewStyle } from 'react-native';

type Snapping = {
  /** For the scroll view or list. */
  list: Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate' | 'style'>;
  /** For each child that a scroll may come to rest at. */
  item: ViewStyle | undefined;
};

/** Lets a strip or a column come to rest at its items, which lie `interval` apart. */
export const snapping = (interval: number, _direction: 'row' | 'column'): Snapping => ({
  list: { snapToInterval: interval, decelerationRate: 'fast' },
  item: undefined,
});
