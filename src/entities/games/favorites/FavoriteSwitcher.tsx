import { useTranslation } from '@/shared/i18n';
import { COLORS, FavoriteIcon, PressableOpacity } from '@/shared/ui';
import { useFavoriteSwitch } from './useFavoriteSwitch';

/** The star beside a game. */
export function FavoriteSwitcher({ gameId }: { gameId?: number | null }) {
  const { t } = useTranslation('quickActions');
  const { isFavorite, toggleFavorite } = useFavoriteSwitch(gameId);
  return (
    <PressableOpacity
      accessibilityLabel={t(isFavorite ? 'removeFromFavorites' : 'addToFavorites')}
      aria-pressed={isFavorite}
      hitSlop={4}
      onPress={toggleFavorite}
      testID="favorites.switcher"
    >
      <FavoriteIcon fill={isFavorite ? COLORS.Buttons.BrandClick : 'none'} />
    </PressableOpacity>
  );
}
