import type { ViewStyle } from 'react-native';
import type { Snapping, SnappingOptions } from './types';

/** Browsers snap to the items themselves. */
export const snapping = ({ inset = 0, direction = 'row' }: SnappingOptions): Snapping => ({
  list: {
    style: {
      scrollSnapType: direction === 'row' ? 'x mandatory' : 'y mandatory',
      scrollPadding: inset,
    } as ViewStyle,
  },
  item: { scrollSnapAlign: 'start' } as ViewStyle,
});
