export { CardsByIdDocument } from '../api/cards.content';
export { CardCarousel, CardCarouselSkeleton } from './CardCarousel';
export { CARD_CACHE_EXPIRATION_TIME, getCardSectionEstimatedHeight } from './model';
export { useCardsByIdSuspense } from './useCardsByIdSuspense';
