export { BonusStatus } from './bonusStatus';
export { reloadPromoPageBonuses } from './reloadPromoPageBonuses';
export { useAvailableBonusCount } from './useAvailableBonusCount';
