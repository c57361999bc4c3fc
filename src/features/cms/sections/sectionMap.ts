import { BannersSection } from './BannersSection';
import { CardsSection } from './CardsSection';
import { QabsSection } from './QabsSection';
import type { SectionKind } from './SectionFrame';
import { TickerSection } from './TickerSection';

/**
 * The sections that we draw, by type; any other type takes no place on the page. Functions, so that a page loads the
 * modules of its own kinds only. Nothing else imports the sections.
 */
export const SECTION_MAP: Partial<Record<string, () => SectionKind>> = {
  banners: () => BannersSection,
  cards: () => CardsSection,
  qabs: () => QabsSection,
  ticker: () => TickerSection,
};
