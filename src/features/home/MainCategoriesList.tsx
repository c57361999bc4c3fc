import { View } from 'react-native';
import {
  CategoryPreviewBlock,
  FAVORITES,
  GamesBlockSkeleton,
  type PlacedCategory,
  STRIP_ITEM_SIZE,
  useFavoritesGames,
  useMainCategories,
} from '@/entities/games';
import { useTranslation } from '@/shared/i18n';
import { listKeys } from '@/shared/lib/listKeys';
import { useOneByOne } from '@/shared/lib/useOneByOne';

/** The row of the player's favourites stands where the server wants it, counted from 0. */
export function withFavorites<Row>(rows: readonly Row[], favorites: Row, position: number | null): Row[] {
  const index = Math.min(Math.max(position ?? 0, 0), rows.length);
  return [...rows.slice(0, index), favorites, ...rows.slice(index)];
}

/** The categories of the home, with the player's favourites among them. */
export function MainCategoriesList() {
  const { t } = useTranslation('lobbyNavigation');
  const { mainCategories, mainFavoritesPosition, loading } = useMainCategories();
  const favorites = useFavoritesGames();
  const drawn = useOneByOne(mainCategories.length + 1);
  if (loading && mainCategories.length === 0) return <MainCategoriesListSkeleton />;

  type Row = Pick<PlacedCategory, 'id' | 'slug' | 'name'> & { icon?: PlacedCategory['icon'] };
  const rows: Row[] =
    favorites.games.length > 0
      ? withFavorites<Row>(
          mainCategories,
          { id: FAVORITES, slug: FAVORITES, name: t('favorites') },
          mainFavoritesPosition,
        )
      : mainCategories;
  if (rows.length === 0) return null;
  const keys = listKeys(rows.map(({ id }) => id));
  return (
    <View testID="home.categories">
      {rows.map(({ slug, name, icon }, index) => (
        <CategoryPreviewBlock
          key={keys[index]}
          categorySlug={slug ?? ''}
          title={name ?? ''}
          iconUrl={icon?.url}
          itemSize={STRIP_ITEM_SIZE}
          buttonTop
          isWaiting={index >= drawn}
          favorites={favorites}
        />
      ))}
    </View>
  );
}

const MainCategoriesListSkeleton = () => (
  <>
    <GamesBlockSkeleton horizontal skeletonTitle itemSize={STRIP_ITEM_SIZE} />
    <GamesBlockSkeleton horizontal skeletonTitle itemSize={STRIP_ITEM_SIZE} />
  </>
);
