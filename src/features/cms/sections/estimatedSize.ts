import { Dimensions } from 'react-native';
import { CMS_SECTION_ESTIMATED_SIZES, type CmsSection } from '@/entities/cms';
import { lookUp } from '@/shared/lib/lookUp';
import { getCardSectionEstimatedHeight } from '../cards';

const DEFAULT_SIZE = 200;
const FAQ = { question: 64, gap: 8, title: 24, button: 32, space: 16 };

function getFaqSize({
  questions,
  blockTitle,
  buttonText,
  mobileLink,
}: NonNullable<CmsSection['faq']>): number {
  const count = questions?.length ?? 0;
  const title = blockTitle?.trim() ? FAQ.title + FAQ.space : 0;
  const button = buttonText?.trim() && mobileLink?.trim() ? FAQ.button + FAQ.space : 0;
  return FAQ.question * count + FAQ.gap * Math.max(count - 1, 0) + title + button + FAQ.space;
}

/** Estimated height of a section in points. */
export function getCmsEstimatedItemSize(section: CmsSection): number {
  const { type, categoryIds, cardType, title, faq } = section;
  if (type === 'category' && categoryIds?.length)
    return CMS_SECTION_ESTIMATED_SIZES.category * categoryIds.length;
  if (type === 'cards') return getCardSectionEstimatedHeight(cardType, !!title);
  if (type === 'faq' && faq) return getFaqSize(faq);
  return lookUp<number>(CMS_SECTION_ESTIMATED_SIZES, type) ?? DEFAULT_SIZE;
}

/** How many sections fill this part of the screen. */
export function countFirstSections(sections: readonly CmsSection[], part: number): number {
  let free = Dimensions.get('window').height * part;
  const last = sections.findIndex((section) => {
    free -= getCmsEstimatedItemSize(section);
    return free <= 0;
  });
  return last < 0 ? sections.length : last + 1;
}
