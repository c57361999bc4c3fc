import { SectionType } from './sectionType';

/** For whom and when an editor shows a section. The server applies these rules before it answers. */

export const CmsDevice = { DESKTOP: 'desktop', MOBILE: 'mobile', MOBILE_APP: 'mobile-app' } as const;
export type CmsDevice = (typeof CmsDevice)[keyof typeof CmsDevice];

/** @public */
export const isMobileAppDevice = (device: string): boolean => device === CmsDevice.MOBILE_APP;

export type SectionDisplayOn = {
  displayOnDesktop?: boolean;
  displayOnWebMobile?: boolean;
  displayOnMobileApp?: boolean;
};
export type SectionPublication = { publicationStart?: string | null; publicationEnd?: string | null };

/** @public */
export const DEFAULT_SECTION_DISPLAY_ON: Required<SectionDisplayOn> = {
  displayOnDesktop: true,
  displayOnWebMobile: true,
  displayOnMobileApp: true,
};

export const hasSectionDisplayPlatform = (flags: SectionDisplayOn): boolean =>
  !!(flags.displayOnDesktop || flags.displayOnWebMobile || flags.displayOnMobileApp);

export function isSectionVisibleForDevice(flags: SectionDisplayOn, device: string): boolean {
  if (device === CmsDevice.DESKTOP) return !!flags.displayOnDesktop;
  if (device === CmsDevice.MOBILE) return !!flags.displayOnWebMobile;
  if (device === CmsDevice.MOBILE_APP) return !!flags.displayOnMobileApp;
  return true;
}

export const SECTION_PUBLICATION_END_ERROR = 'Date and time must be later than "Publication Start"';

/** @public */
export function validateSectionPublicationEnd(end?: string | null, start?: string | null): true | string {
  if (!end || !start) return true;
  return Date.parse(end) <= Date.parse(start) ? SECTION_PUBLICATION_END_ERROR : true;
}

/** Both bounds are inclusive; an invalid date is ignored. */
export function isSectionPublished(
  { publicationStart, publicationEnd }: SectionPublication,
  now = new Date(),
): boolean {
  const time = now.getTime();
  const isEarly = !!publicationStart && time < Date.parse(publicationStart);
  const isLate = !!publicationEnd && time > Date.parse(publicationEnd);
  return !isEarly && !isLate;
}

export const isSectionAvailable = (
  section: { displayOn?: SectionDisplayOn; publication?: SectionPublication },
  device: string,
  now?: Date,
): boolean =>
  isSectionVisibleForDevice(section.displayOn ?? {}, device) &&
  isSectionPublished(section.publication ?? {}, now);

/** @public */
export const TICKER_TEXT_MAX_LENGTH = 1_000;
// biome-ignore lint/plugin: the server's own defaults, the same in every brand
export const TICKER_DEFAULT_TEXT_COLOR = '#ffffff';
/** @public */
// biome-ignore lint/plugin: as above
export const TICKER_DEFAULT_BACKGROUND_COLOR = '#323338';

export type TickerSection = SectionDisplayOn & SectionPublication & { type: string; tickerText?: string };

/** @public */
export const hasTickerDisplayPlatform = (section: TickerSection): boolean =>
  hasSectionDisplayPlatform(section);

/** @public */
export function isTickerSectionVisibleForDevice(section: TickerSection, device: string, now?: Date): boolean {
  if (section.type !== SectionType.TICKER) return true;
  return (
    !!section.tickerText?.trim() &&
    isSectionAvailable({ displayOn: section, publication: section }, device, now)
  );
}
