import type { ViewStyle } from 'react-native';
import type { Snapping, SnappingOptions } from './types';

/** The browser comes to rest at the items themselves, wherever they lie. */
export const snapping = ({ inset = 0, direction = 'row' }: SnappingOptions): Snapping => ({
  list: {
    style: {
      scrollSnapType: direction === 'row' ? 'x mandatory' : 'y mandatory',
      scrollPadding: inset,
    } as ViewStyle,
  },
  item: { scrollSnapAlign: 'start' } as ViewStyle,
});
