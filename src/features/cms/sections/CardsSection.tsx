import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CardCarousel, CardCarouselSkeleton, useCardsByIdSuspense } from '../cards';
import type { SectionKind, SectionProps } from './SectionFrame';
import { useIsSectionInView } from './sectionsInView';

function Cards({ section: { id, cardIds, title, cardType } }: SectionProps) {
  const cards = useCardsByIdSuspense(cardIds ?? []);
  const isInView = useIsSectionInView(id);
  const isActive = useIsFocused() && isInView;
  return (
    <View style={styles.section}>
      <CardCarousel cards={cards} title={title} cardType={cardType} isActive={isActive} />
    </View>
  );
}

export const CardsSection: SectionKind = {
  name: 'CmsCardsSection',
  Content: Cards,
  Skeleton: ({ section: { cardType, title } }) => (
    <View style={styles.section}>
      <CardCarouselSkeleton cardType={cardType} hasTitle={!!title} />
    </View>
  ),
  isEmpty: ({ cardIds }) => !cardIds?.length,
};

// Together with the carousel's own space this is the gap below strips of games.
const styles = StyleSheet.create({ section: { marginBottom: 16 } });
