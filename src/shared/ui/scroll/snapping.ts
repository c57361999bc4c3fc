import type { Snapping, SnappingOptions } from './types';

/** Lets a strip or a column come to rest at its items. */
export const snapping = ({ interval }: SnappingOptions): Snapping => ({
  list: { snapToInterval: interval, decelerationRate: 'fast' },
  item: undefined,
});
