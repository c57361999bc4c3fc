import { AppConfig, getDeeplinkScheme } from '@/shared/config';
import { t } from './translate';

const UNKNOWN = '\0';

const siteName = (brand: string): string => AppConfig.SITE_ORIGIN.replace(/^https?:\/\//, '') || brand;

/**
 * A legal text of the menu with the licence holder's details from the build configuration. A paragraph is left out
 * when one of its details is missing: half a licence statement claims too much.
 */
export function legalText(
  name: 'indiaLicence' | 'kenyaLicence' | 'info' | 'copyright',
  language = 'en',
): string {
  const brand = getDeeplinkScheme().toUpperCase();
  const text = t(`menu:${name}`, {
    lng: language,
    brand,
    site: siteName(brand),
    year: new Date().getFullYear(),
    licenceHolder: AppConfig.LICENCE_HOLDER || UNKNOWN,
    licenceAddress: AppConfig.LICENCE_ADDRESS || UNKNOWN,
    licenceNumber: AppConfig.LICENCE_NUMBER || UNKNOWN,
    licenceAuthority: AppConfig.LICENCE_AUTHORITY || UNKNOWN,
  });
  return text
    .split('\n')
    .filter((paragraph) => !paragraph.includes(UNKNOWN))
    .join('\n');
}
