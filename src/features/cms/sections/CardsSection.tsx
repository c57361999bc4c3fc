import { useIsFocused } from '@react-navigation/native';
import { CardCarousel, CardCarouselSkeleton, useCardsByIdSuspense } from '../cards';
import type { SectionKind, SectionProps } from './SectionFrame';
import { useIsSectionInView } from './sectionsInView';

function Cards({ section: { id, cardIds, title, cardType } }: SectionProps) {
  const cards = useCardsByIdSuspense(cardIds ?? []);
  const isInView = useIsSectionInView(id);
  const isActive = useIsFocused() && isInView;
  return <CardCarousel cards={cards} title={title} cardType={cardType} isActive={isActive} />;
}

export const CardsSection: SectionKind = {
  name: 'CmsCardsSection',
  Content: Cards,
  Skeleton: ({ section: { cardType, title } }) => (
    <CardCarouselSkeleton cardType={cardType} hasTitle={!!title} />
  ),
  isEmpty: ({ cardIds }) => !cardIds?.length,
};
