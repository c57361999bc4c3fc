import type { DocumentType } from '@/shared/api/content';
import type { CardFragmentDoc } from '../api/cards.content';

export type Card = DocumentType<typeof CardFragmentDoc>;

export const CARD_TYPE = { TEMPLATE_1: 'template1', TEMPLATE_2: 'template2' } as const;

export const CARD_CACHE_EXPIRATION_TIME = 2 * 60 * 60 * 1_000;

export const CARD_WIDTH = 288;
export const CARD_SIDE_PADDING = 16;
export const TEMPLATE_1_HEIGHT = 156;
export const TEMPLATE_2_HEIGHT = 238;

const TITLE_ROW = 34;
const SPACE_BELOW = 16;

export const getCardHeight = (cardType?: string | null): number =>
  cardType === CARD_TYPE.TEMPLATE_2 ? TEMPLATE_2_HEIGHT : TEMPLATE_1_HEIGHT;

export const getCardSectionEstimatedHeight = (cardType?: string | null, hasTitle = false): number =>
  getCardHeight(cardType) + (hasTitle ? TITLE_ROW : 0) + SPACE_BELOW;
