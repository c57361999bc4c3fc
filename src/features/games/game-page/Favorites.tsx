import { FAVORITES, GamesBlock, GamesBlockSkeleton, getItemSize, useFavoritesGames } from '@/entities/games';
import { useTranslation } from '@/shared/i18n';

/** The player's other favourites; nothing for a visitor, and while there are none. */
export function Favorites() {
  const { t } = useTranslation('gameScreen');
  const { games, total, loading, loadNextPage } = useFavoritesGames();
  if (loading) return <GamesBlockSkeleton horizontal skeletonTitle itemSize={getItemSize(3)} />;
  if (games.length === 0) return null;
  return (
    <GamesBlock
      categorySlug={FAVORITES}
      title={t('favorites')}
      games={games}
      total={total}
      fetchMore={loadNextPage}
      horizontal
      twoRows
      buttonTop
    />
  );
}
