export { CardsByIdDocument } from '../api/cards.content';
export { CARD_CACHE_EXPIRATION_TIME, getCardSectionEstimatedHeight } from './model';
