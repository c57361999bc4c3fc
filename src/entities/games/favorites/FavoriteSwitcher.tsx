import { useEffect, useState } from 'react';
import { useTranslation } from '@/shared/i18n';
import { COLORS, FavoriteIcon, PressableOpacity } from '@/shared/ui';
import { useFavorites, useToggleFavorite } from './useFavorites';

/** The star beside a game. It answers the press at once and follows the server's list afterwards. */
export function FavoriteSwitcher({ gameId }: { gameId?: number | null }) {
  const { t } = useTranslation('quickActions');
  const { favorites } = useFavorites(true);
  const [toggle] = useToggleFavorite(gameId ?? 0);
  const isListed = gameId != null && !!favorites?.includes(gameId);

  const [isFavorite, setIsFavorite] = useState(isListed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new list decides, also one that says the same
  useEffect(() => setIsFavorite(isListed), [favorites, isListed]);

  const press = () => {
    if (gameId == null) return;
    setIsFavorite(!isFavorite);
    // What the server did not take must not look taken.
    toggle().catch(() => setIsFavorite(isListed));
  };
  return (
    <PressableOpacity
      accessibilityLabel={t(isFavorite ? 'removeFromFavorites' : 'addToFavorites')}
      aria-pressed={isFavorite}
      hitSlop={4}
      onPress={press}
      testID="favorites.switcher"
    >
      <FavoriteIcon fill={isFavorite ? COLORS.Buttons.BrandClick : 'none'} />
    </PressableOpacity>
  );
}
