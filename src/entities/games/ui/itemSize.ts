import { Dimensions } from 'react-native';

// Read once: the application is portrait only.
const { width } = Dimensions.get('window');

/** Width of a tile when so many of them fill the screen; strips show two and a half. */
export const getItemSize = (columns: number): number =>
  (width - 32 - 8 * (columns > 3 ? columns - 1 : 1)) / columns;

/** The columns of a grid: as on a phone, and more of them on a tablet, where its tiles would grow beyond 200. */
export const getColumns = (onPhone: number): number => Math.max(onPhone, Math.ceil((width - 40) / 200));

export const DEFAULT_ITEM_SIZE = getItemSize(getColumns(2));

/** The smallest tiles have room for the buttons of a choice and nothing else. */
export const isNarrow = (itemSize: number): boolean => itemSize < 120;

/**
 * Two and a half tiles fill a phone, which shows that the strip scrolls. A tablet shows more of them, not larger
 * ones.
 */
export const STRIP_ITEM_SIZE = Math.min(getItemSize(2.5), 180);
