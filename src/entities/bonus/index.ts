export { reloadPromoPageBonuses } from './reloadPromoPageBonuses';
