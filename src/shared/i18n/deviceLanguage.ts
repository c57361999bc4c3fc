import { device } from '@/shared/platform/device';

/** The device's first preferred locale as a tag (en-US, sr-Latn-RS). Changes apply at the next start. */
export const deviceLanguage: string = device.preferredLocales()[0] ?? 'en';

/** Its language part alone. */
export const deviceLanguageShortCode: string = deviceLanguage.split('-', 1)[0] ?? deviceLanguage;
