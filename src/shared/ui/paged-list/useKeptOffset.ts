import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Phones keep the scroll position of a covered screen. */
export const useKeptOffset = <Item>(_list: RefObject<FlashListRef<Item> | null>): void => {};
