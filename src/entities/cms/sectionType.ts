/** The kinds of sections of which editors compose a page. */
export const SectionType = {
  BANNERS: 'banners',
  BONUSES: 'bonuses',
  CARDS: 'cards',
  CATEGORY: 'category',
  CUSTOM_BLOCK: 'custom-block',
  FAQ: 'faq',
  MINI_BONUSES: 'mini-bonuses',
  PROVIDERS: 'providers',
  QABS: 'qabs',
  TABS: 'tabs',
  TICKER: 'ticker',
  SPORTSBOOK: 'sportsbook',
  TOP_EVENTS: 'top-events',
  TOP_WINNERS: 'top-winners',
  MOBILE_APP_CUSTOM_BLOCK: 'mobile-app-custom-block',
  SEO_TEXT: 'seo-text',
  AUTH_FORM: 'auth-form',
  MOBILE_REGISTRATION_FORM: 'mobile-registration-form',
} as const;
export type SectionType = (typeof SectionType)[keyof typeof SectionType];

type Option = { label: string; value: SectionType };

/** The kinds as the editor lists them. */
export const SECTION_TYPE_OPTIONS: readonly Option[] = [
  { label: 'Banners', value: SectionType.BANNERS },
  { label: 'Bonuses', value: SectionType.BONUSES },
  { label: 'Cards', value: SectionType.CARDS },
  { label: 'Category', value: SectionType.CATEGORY },
  { label: 'Custom Block', value: SectionType.CUSTOM_BLOCK },
  { label: 'FAQ', value: SectionType.FAQ },
  { label: 'Mini Bonuses', value: SectionType.MINI_BONUSES },
  { label: 'Providers', value: SectionType.PROVIDERS },
  { label: 'QABs', value: SectionType.QABS },
  { label: 'Tabs', value: SectionType.TABS },
  { label: 'Ticker', value: SectionType.TICKER },
  { label: 'Sportsbook', value: SectionType.SPORTSBOOK },
  { label: 'Top Events', value: SectionType.TOP_EVENTS },
  { label: 'Top Winners', value: SectionType.TOP_WINNERS },
  { label: 'SEO Text', value: SectionType.SEO_TEXT },
  { label: 'Inline Registration Form', value: SectionType.AUTH_FORM },
  { label: 'Mobile Registration Form', value: SectionType.MOBILE_REGISTRATION_FORM },
];

export const MOBILE_APP_CUSTOM_BLOCK_OPTION: Option = {
  label: 'Mobile App Custom Block',
  value: SectionType.MOBILE_APP_CUSTOM_BLOCK,
};

export const ALL_SECTION_TYPE_OPTIONS: readonly Option[] = [
  ...SECTION_TYPE_OPTIONS,
  MOBILE_APP_CUSTOM_BLOCK_OPTION,
];

/** @public */
export const getSectionLabel = (type: string): string =>
  ALL_SECTION_TYPE_OPTIONS.find(({ value }) => value === type)?.label ?? type;
