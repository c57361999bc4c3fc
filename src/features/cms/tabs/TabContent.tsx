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
import { useOneByOne } from '@/shared/lib/useOneByOne';
import { COLORS, Loaded, Typography } from '@/shared/ui';
import type { CmsSectionTab } from './model';

const FAVORITES_TITLE = 'cms-tabs.favorites.title';

export const TabContent = ({ tab }: { tab: CmsSectionTab }) =>
  tab.isFavorites ? <FavoritesTabContent title={tab.title} /> : <CategoriesTabContent tab={tab} />;

function CategoriesTabContent({ tab: { slug, categories } }: { tab: CmsSectionTab }) {
  const drawn = useOneByOne(categories.length);
  return (
    <View testID={`cms-tabs.content.${slug}`}>
      {categories.map((category, index) => (
        <CategoryPreviewBlock
          key={category.id}
          categorySlug={category.slug}
          title={category.title}
          itemSize={STRIP_ITEM_SIZE}
          twoRows={category.displayMethod === DISPLAY_METHOD.TWO_ROWS}
          buttonTop
          isWaiting={index >= drawn}
        />
      ))}
    </View>
  );
}

function FavoritesTabContent({ title }: { title: string }) {
  const { t } = useTranslation('lobbyNavigation');
  const favorites = useFavoritesGames();
  return (
    <Loaded
      load={favorites}
      placeholder={
        <GamesBlockSkeleton
          horizontal
          itemSize={STRIP_ITEM_SIZE}
          title={title}
          titleTestID={FAVORITES_TITLE}
        />
      }
      isEmpty={(games) => games.length === 0}
      empty={
        <View style={styles.empty} testID="cms-tabs.favorites.empty">
          <Text role="heading" style={styles.title} testID={FAVORITES_TITLE}>
            {title}
          </Text>
          <Text style={styles.text}>{t('emptyFavorites')}</Text>
        </View>
      }
      testID="cms-tabs.favorites"
    >
      {(games) => (
        <GamesBlock
          horizontal
          itemSize={STRIP_ITEM_SIZE}
          games={games}
          total={favorites.total}
          fetchMore={favorites.loadNextPage}
          title={title}
          titleTestID={FAVORITES_TITLE}
          categorySlug={FAVORITES}
          buttonTop
        />
      )}
    </Loaded>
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
