/** Estimated height of each kind of section in points, reserved while it loads. */
export const CMS_SECTION_ESTIMATED_SIZES = {
  ticker: 48,
  banners: 192,
  qabs: 120,
  'mini-bonuses': 106,
  category: 300,
  tabs: 404,
  'top-events': 210,
  providers: 130,
  'top-winners': 134,
  bonuses: 200,
  faq: 200,
} as const;
