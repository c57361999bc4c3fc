import { useAppConfig } from '@/entities/app-config';
import { DEFAULT_CURRENCY } from '@/shared/config';
import { useProfile } from './useProfile';

/** ISO code of the market's currency; until that is known, of the player's own. */
export function useCurrency(): string {
  const currency = useAppConfig().config?.country?.currency;
  const playersCurrency = useProfile(({ profile }) => profile?.currencyId);
  return currency || playersCurrency || DEFAULT_CURRENCY.isoCode;
}
