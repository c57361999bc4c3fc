import { BannersSection } from './BannersSection';
import { BonusesSection } from './BonusesSection';
import { CardsSection } from './CardsSection';
import { CategorySection } from './CategorySection';
import { FaqSection } from './FaqSection';
import { MiniBonusesSection } from './MiniBonusesSection';
import { ProvidersSection } from './ProvidersSection';
import { QabsSection } from './QabsSection';
import type { SectionKind } from './SectionFrame';
import { TabsSection } from './TabsSection';
import { TickerSection } from './TickerSection';
import { TopEventsSection } from './TopEventsSection';
import { TopWinnersSection } from './TopWinnersSection';

/**
 * The sections that we render, by type; other types take no space. Functions, so that a page loads the modules of its
 * own types only. Nothing else imports the sections.
 */
export const SECTION_MAP: Partial<Record<string, () => SectionKind>> = {
  banners: () => BannersSection,
  bonuses: () => BonusesSection,
  cards: () => CardsSection,
  category: () => CategorySection,
  faq: () => FaqSection,
  'mini-bonuses': () => MiniBonusesSection,
  providers: () => ProvidersSection,
  qabs: () => QabsSection,
  tabs: () => TabsSection,
  ticker: () => TickerSection,
  'top-events': () => TopEventsSection,
  'top-winners': () => TopWinnersSection,
};
