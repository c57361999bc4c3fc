import { useEffect } from 'react';
import { lookUp } from '@/shared/lib/lookUp';
import { loadNextPageOfCategory, noCategoryGames, useGamesByCategoryStore } from './useGamesByCategoryStore';

type Options = {
  limit?: number;
  /** Only reads, never loads. */
  skip?: boolean;
  /** Loads again when the pages in the store are smaller than `limit`. */
  refetchWhenLimitGrows?: boolean;
};

/** The games of one category for a screen, loaded when it needs them. */
export function useGamesByCategory(
  slug: string,
  { limit = 10, skip = false, refetchWhenLimitGrows = false }: Options = {},
) {
  const entry = useGamesByCategoryStore(({ categories }) => lookUp(categories, slug));
  const loadWithCache = useGamesByCategoryStore((state) => state.loadWithCache);
  const refetch = useGamesByCategoryStore((state) => state.refetch);
  const isInitialized = entry?.initialized ?? false;
  const isTooSmall = refetchWhenLimitGrows && isInitialized && (entry?.limit ?? 0) < limit;

  useEffect(() => {
    if (skip) return;
    if (!isInitialized) void loadWithCache(slug, limit);
    else if (isTooSmall) void refetch(slug, limit);
  }, [slug, limit, skip, isInitialized, isTooSmall, loadWithCache, refetch]);

  const held = entry ?? noCategoryGames;
  const isKnown = entry?.timestamp !== undefined || held.games.length > 0;
  return {
    ...held,
    data: isKnown ? held.games : undefined,
    error: entry?.error ? true : undefined,
    /** Nothing can be shown yet. */
    loading: !isKnown && !entry?.error,
    listId: slug,
    loadNextPage: () => loadNextPageOfCategory(slug),
    refetch: () => refetch(slug, limit),
  };
}
