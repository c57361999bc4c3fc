import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** A phone keeps the place of a list whose screen is covered. */
export const useKeptOffset = <Item>(_list: RefObject<FlashListRef<Item> | null>): void => {};
