import type { ScrollViewProps, ViewStyle } from 'react-native';

export type SnappingOptions = {
  /** From the start of one item to the start of the next. */
  interval: number;
  /** Space before the first item. */
  inset?: number;
  direction?: 'row' | 'column';
};

export type Snapping = {
  /** For the scroll view or list. */
  list: Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate' | 'style'>;
  /** For the style of each item. */
  item: ViewStyle | undefined;
};
