import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { getPromoItemKey, type PromoItem } from '@/entities/bonus';
import { MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, snapping, Typography } from '@/shared/ui';

type Props = {
  title: string;
  items: PromoItem[];
  /** The button that leads to all of them. */
  withAll: boolean;
  renderCard: (item: PromoItem, width: number) => ReactElement;
  testID: string;
};

/** Bonuses side by side under their title; the player swipes from one to the next. */
export function BonusStrip({ title, items, withAll, renderCard, testID }: Props) {
  const { t } = useTranslation('categories');
  const navigation = useNavigation();
  const width = useBonusCardWidth();
  const snap = snapping({ interval: width + GAP, inset: MARGIN });
  return (
    <View style={styles.strip}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {withAll && (
          <Button
            type={ButtonType.SecondaryGray}
            title={t('all')}
            accessibilityLabel={`${title}: ${t('all')}`}
            onPress={() => navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Promo })}
            testID={`${testID}.all`}
          />
        )}
      </View>
      <FlatList
        horizontal
        data={items}
        keyExtractor={getPromoItemKey}
        renderItem={({ item }) => <View style={[{ width }, snap.item]}>{renderCard(item, width)}</View>}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        {...snap.list}
        contentContainerStyle={styles.cards}
        testID={testID}
      />
    </View>
  );
}

/** As wide as a phone; a tablet shows what comes next. */
export const useBonusCardWidth = () => Math.min(useWindowDimensions().width - 2 * MARGIN, MAX_WIDTH);

const MARGIN = 16;
const GAP = 8;
const MAX_WIDTH = 380;

const styles = StyleSheet.create({
  strip: { gap: 16, marginBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: MARGIN,
  },
  title: { ...Typography.Headline1Bold, flexShrink: 1, color: COLORS.Text.Primary },
  cards: { gap: GAP, paddingHorizontal: MARGIN },
});
