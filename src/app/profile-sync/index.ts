export { ProfileBalanceSync } from './ProfileBalanceSync';
export { useProfileSync } from './useProfileSync';
