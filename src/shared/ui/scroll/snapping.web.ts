import type { ScrollViewProps, ViewStyle } from 'react-native';

type Snapping = { list: Pick<ScrollViewProps, 'style'>; item: ViewStyle | undefined };

/** The browser comes to rest at the items themselves, wherever they lie. */
export const snapping = (_interval: number, direction: 'row' | 'column'): Snapping => ({
  list: { style: { scrollSnapType: direction === 'row' ? 'x mandatory' : 'y mandatory' } as ViewStyle },
  item: { scrollSnapAlign: 'start' } as ViewStyle,
});
