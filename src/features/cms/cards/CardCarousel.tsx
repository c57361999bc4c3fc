import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AutoplayCarousel, COLORS, Skeleton, Typography } from '@/shared/ui';
import { CardItem } from './CardItem';
import { CARD_SIDE_PADDING, CARD_WIDTH, type Card, getCardHeight } from './model';

const AUTOPLAY_INTERVAL = 5_000;

type Props = {
  cards: Card[];
  title?: string | null;
  cardType?: string | null;
  /** Whether the cards advance by themselves: only while they are visible. */
  isActive?: boolean;
};

/** Cards in an endless row under their heading. */
export function CardCarousel({ cards, title, cardType, isActive = true }: Props) {
  const [first] = cards;
  if (!first) return null;
  return (
    <View style={styles.column}>
      {title ? (
        <Text role="heading" style={styles.heading}>
          {title}
        </Text>
      ) : null}
      {cards.length > 1 ? (
        <CardRow cards={cards} baseHeight={getCardHeight(cardType ?? first.cardType)} isActive={isActive} />
      ) : (
        <View style={styles.single}>
          <CardItem card={first} />
        </View>
      )}
    </View>
  );
}

type RowProps = { cards: Card[]; baseHeight: number; isActive: boolean };

function CardRow({ cards, baseHeight, isActive }: RowProps) {
  const [height, setHeight] = useState(baseHeight);
  return (
    <AutoplayCarousel
      items={cards}
      keyOf={({ id }) => id}
      itemSize={CARD_WIDTH + CARD_SIDE_PADDING}
      height={height}
      intervalMs={AUTOPLAY_INTERVAL}
      isActive={isActive}
      renderItem={(card, tabIndex) => (
        <View style={styles.page}>
          <CardItem
            card={card}
            tabIndex={tabIndex}
            minHeight={height}
            onLayout={({ nativeEvent }) => setHeight((high) => Math.max(high, nativeEvent.layout.height))}
          />
        </View>
      )}
    />
  );
}

type SkeletonProps = { cardType?: string | null; hasTitle?: boolean };

export const CardCarouselSkeleton = ({ cardType, hasTitle }: SkeletonProps) => (
  <View style={styles.column}>
    {hasTitle && <Skeleton width={160} height={22} style={styles.headingPlaceholder} />}
    <View style={styles.placeholders}>
      <Skeleton width={CARD_WIDTH} height={getCardHeight(cardType)} borderRadius={16} />
      <Skeleton width={CARD_WIDTH} height={getCardHeight(cardType)} borderRadius={16} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { marginBottom: 16 },
  heading: {
    ...Typography.Headline1Bold,
    paddingHorizontal: 16,
    paddingBottom: 12,
    color: COLORS.Text.Primary,
  },
  single: { paddingHorizontal: CARD_SIDE_PADDING },
  headingPlaceholder: { marginLeft: 16, marginBottom: 12 },
  placeholders: {
    flexDirection: 'row',
    gap: CARD_SIDE_PADDING,
    paddingLeft: CARD_SIDE_PADDING,
    overflow: 'hidden',
  },
  page: { paddingLeft: CARD_SIDE_PADDING },
});
