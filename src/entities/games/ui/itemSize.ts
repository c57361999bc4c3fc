import { Dimensions } from 'react-native';

// Read once, as the phone does not turn.
const { width } = Dimensions.get('window');

/** Width of a tile when so many of them fill the screen; strips show two and a half. */
export const getItemSize = (columns: number): number => (width - 40) / columns;

export const DEFAULT_ITEM_SIZE = getItemSize(2);

/** The smallest tiles have room for the buttons of a choice and nothing else. */
export const isNarrow = (itemSize: number): boolean => itemSize < 120;

/** Two and a half tiles fill a phone: there is more to the side. A tablet shows more of them, not larger ones. */
export const STRIP_ITEM_SIZE = Math.min(getItemSize(2.5), 180);
