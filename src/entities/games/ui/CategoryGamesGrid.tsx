import { useGamesByCategory } from '../catalogue/useGamesByCategory';
import { GamesGrid } from './GamesGrid';

/** All games of a category; each page comes as the player scrolls. */
export const CategoryGamesGrid = ({ categorySlug }: { categorySlug: string }) => (
  <GamesGrid pages={useGamesByCategory(categorySlug)} testID="category-games" />
);
