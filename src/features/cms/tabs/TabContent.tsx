import { StyleSheet, Text, View } from 'react-native';
import { DISPLAY_METHOD } from '@/entities/cms';
import {
  CategoryPreviewBlock,
  FAVORITES,
  GamesBlock,
  GamesBlockSkeleton,
  STRIP_ITEM_SIZE,
  useFavoritesGames,
} from '@/entities/games';
import { useTranslation } from '@/shared/i18n';
import { COLORS, Typography } from '@/shared/ui';
import type { CmsSectionTab } from './model';

const FAVORITES_TITLE = 'cms-tabs.favorites.title';

export const TabContent = ({ tab }: { tab: CmsSectionTab }) =>
  tab.isFavorites ? <FavoritesTabContent title={tab.title} /> : <CategoriesTabContent tab={tab} />;

const CategoriesTabContent = ({ tab: { slug, categories } }: { tab: CmsSectionTab }) => (
  <View testID={`cms-tabs.content.${slug}`}>
    {categories.map((category) => (
      <CategoryPreviewBlock
        key={category.id}
        categorySlug={category.slug}
        title={category.title}
        itemSize={STRIP_ITEM_SIZE}
        twoRows={category.displayMethod === DISPLAY_METHOD.TWO_ROWS}
        buttonTop
      />
    ))}
  </View>
);

function FavoritesTabContent({ title }: { title: string }) {
  const { t } = useTranslation('lobbyNavigation');
  const { games, total, loading, loadNextPage } = useFavoritesGames();
  if (loading) {
    return (
      <GamesBlockSkeleton horizontal itemSize={STRIP_ITEM_SIZE} title={title} titleTestID={FAVORITES_TITLE} />
    );
  }
  if (games.length > 0) {
    return (
      <GamesBlock
        horizontal
        itemSize={STRIP_ITEM_SIZE}
        games={games}
        total={total}
        fetchMore={loadNextPage}
        title={title}
        titleTestID={FAVORITES_TITLE}
        categorySlug={FAVORITES}
        buttonTop
      />
    );
  }
  return (
    <View style={styles.empty} testID="cms-tabs.favorites.empty">
      <Text role="heading" style={styles.title} testID={FAVORITES_TITLE}>
        {title}
      </Text>
      <Text style={styles.text}>{t('emptyFavorites')}</Text>
    </View>
  );
}

export const TabContentSkeleton = () => (
  <GamesBlockSkeleton horizontal itemSize={STRIP_ITEM_SIZE} skeletonTitle />
);

const styles = StyleSheet.create({
  empty: { minHeight: 120, gap: 12, paddingHorizontal: 16 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Info },
});
