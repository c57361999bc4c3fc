import { type PhoneMaskConfig, phoneMaskConfigOf } from '@/shared/lib/phoneMaskConfig';
import { useAppConfig } from './useAppConfig';

/** How phone numbers are written in this market. */
export const usePhoneMaskConfig = (): PhoneMaskConfig => phoneMaskConfigOf(useAppConfig().config?.country);
