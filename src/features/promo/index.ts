export { PromoModal } from './details/PromoModal';
export { usePromoDetails } from './details/usePromoDetails';
export { PromoScreen } from './PromoScreen';
