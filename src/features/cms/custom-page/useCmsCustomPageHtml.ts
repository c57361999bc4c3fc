import { useQuery } from '@apollo/client/react';
import { CmsCustomPageDocument } from '@/entities/cms';
import { collapseCustomBlocksHtml } from './customPageHtml';

/** The HTML of a page that editors have written; requested each time that it opens. */
export function useCmsCustomPageHtml(route: string) {
  const { data, loading, error, refetch } = useQuery(CmsCustomPageDocument, {
    variables: { route },
    fetchPolicy: 'no-cache',
  });
  return {
    /** Empty when there is no such page, undefined until that is known. */
    data: data && collapseCustomBlocksHtml(data.cmsPage?.sections),
    name: data?.cmsPage?.name ?? '',
    loading,
    error,
    refetch,
  };
}
