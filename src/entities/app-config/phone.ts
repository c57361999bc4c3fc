import { DEFAULT_COUNTRY } from '@/shared/config';
import { type PhoneMaskConfig, phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { useAppConfig } from './useAppConfig';

/** How phone numbers are written in this market. If the configuration names no country, the build's country counts. */
export function usePhoneMaskConfig(): PhoneMaskConfig {
  const { config } = useAppConfig();
  const country = config?.country;
  const isNamed = !config || country?.iso || country?.code;
  return phoneMaskConfigOf(isNamed ? country : { ...country, iso: DEFAULT_COUNTRY });
}
