import { useAppConfig } from '@/entities/app-config';
import { DEFAULT_CURRENCY } from '@/shared/config';
import { useProfile } from './useProfile';

/** ISO code of the currency that this market plays in; until the server has told it, the player's own. */
export function useCurrency(): string {
  const currency = useAppConfig().config?.country?.currency;
  const playersCurrency = useProfile(({ profile }) => profile?.currencyId);
  return currency || playersCurrency || DEFAULT_CURRENCY.isoCode;
}
