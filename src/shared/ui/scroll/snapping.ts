import type { Snapping, SnappingOptions } from './types';

/** Makes a strip or a column snap to its items. */
export const snapping = ({ interval }: SnappingOptions): Snapping => ({
  list: { snapToInterval: interval, decelerationRate: 'fast' },
  item: undefined,
});
