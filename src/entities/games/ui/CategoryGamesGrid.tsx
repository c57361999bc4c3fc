import type { ReactNode } from 'react';
import { useGamesByCategory } from '../catalogue/useGamesByCategory';
import { GamesGrid } from './GamesGrid';

/** All games of a category; each page comes as the player scrolls. */
export const CategoryGamesGrid = ({ categorySlug, empty }: { categorySlug: string; empty?: ReactNode }) => (
  <GamesGrid pages={useGamesByCategory(categorySlug)} empty={empty} testID="category-games" />
);
