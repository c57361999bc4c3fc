import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';
import { useGamesByCategory } from '../catalogue/useGamesByCategory';
import { FAVORITES, useFavoritesGames } from '../favorites/useFavoritesGames';
import { CategoryTitleRow } from './CategoryTitleRow';
import { GAMES_LIST_HORIZONTAL_PADDING } from './columns';
import { GamesBlock, type GamesBlockProps } from './GamesBlock';
import { GamesBlockSkeleton } from './GamesBlockSkeleton';

/** Games that a page of the server asks for with each row of a strip. */
const GAMES_OF_ROW = 15;

type Look = Pick<
  GamesBlockProps,
  | 'title'
  | 'iconUrl'
  | 'buttonTop'
  | 'twoRows'
  | 'displayMethodRows'
  | 'horizontal'
  | 'itemSize'
  | 'sliced'
  | 'buttonHandler'
>;

type Favorites = ReturnType<typeof useFavoritesGames>;

type Props = Look & {
  categorySlug: string;
  /** Shows a placeholder until it is its turn to mount: see `useOneByOne`. */
  isWaiting?: boolean;
  /** The player's favourites, if the screen has loaded them already. */
  favorites?: Favorites;
};

/** A category with its first games. Each loads on its own, and an empty one renders nothing. */
export function CategoryPreviewBlock({ favorites, isWaiting, ...props }: Props) {
  if (isWaiting) return <GamesBlockSkeleton {...props} horizontal={props.horizontal ?? true} skeletonTitle />;
  if (props.categorySlug !== FAVORITES) return <CategoryPreview {...props} />;
  return favorites ? (
    <FavoritesPreview {...props} favorites={favorites} />
  ) : (
    <UnreadFavoritesPreview {...props} />
  );
}

function CategoryPreview({ categorySlug, horizontal = true, ...look }: Props) {
  const { displayMethodRows } = look;
  const category = useGamesByCategory(categorySlug, {
    limit: displayMethodRows ? displayMethodRows * GAMES_OF_ROW : 10,
    refetchWhenLimitGrows: !!displayMethodRows,
  });
  const block = {
    ...look,
    horizontal,
    iconUrl: look.iconUrl || category.iconUrl,
    titleTestID: `category-preview.${categorySlug}.title`,
  };
  if (!categorySlug) return null;
  if (category.loading) return <GamesBlockSkeleton {...block} skeletonTitle />;
  if (!category.data) return <FailedPreview {...block} onRetry={category.refetch} />;
  if (category.games.length === 0) return null;
  return (
    <GamesBlock
      {...block}
      categorySlug={categorySlug}
      games={category.games}
      total={category.total}
      fetchMore={category.loadNextPage}
    />
  );
}

const UnreadFavoritesPreview = (props: Props) => (
  <FavoritesPreview {...props} favorites={useFavoritesGames()} />
);

function FavoritesPreview({
  favorites,
  categorySlug,
  horizontal = true,
  ...look
}: Props & { favorites: Favorites }) {
  const block = { ...look, horizontal, titleTestID: `category-preview.${categorySlug}.title` };
  if (favorites.loading) return <GamesBlockSkeleton {...block} skeletonTitle />;
  if (!favorites.data) return <FailedPreview {...block} onRetry={favorites.refetch} />;
  if (favorites.games.length === 0) return null;
  return (
    <GamesBlock
      {...block}
      categorySlug={categorySlug}
      games={favorites.games}
      total={favorites.total}
      fetchMore={favorites.loadNextPage}
    />
  );
}

type FailedProps = Pick<Look, 'title' | 'iconUrl'> & { onRetry: () => void };

function FailedPreview({ title, iconUrl, onRetry }: FailedProps) {
  const { t } = useTranslation('errorPlaceholder');
  return (
    <View style={styles.failed}>
      <CategoryTitleRow title={title} iconUrl={iconUrl} />
      <View style={styles.retry}>
        <Text style={styles.text}>{t('defaultDescription')}</Text>
        <Button
          type={ButtonType.SecondaryGray}
          title={t('defaultRetryButton')}
          onPress={onRetry}
          testID="category-preview.retry"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { gap: 12, marginBottom: 32, paddingHorizontal: GAMES_LIST_HORIZONTAL_PADDING },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { ...Typography.BodyRegular, flex: 1, color: COLORS.Text.Info },
});
