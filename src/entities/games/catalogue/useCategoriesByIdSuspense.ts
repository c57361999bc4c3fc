import { useSuspendingQuery } from '@/shared/api';
import { orderByIds } from '@/shared/lib/orderByIds';
import { CategoriesByIdDocument } from '../api/gameCategories.content';

/** The categories in the order of the ids. */
export const useCategoriesByIdSuspense = (ids: string[]) =>
  orderByIds(useSuspendingQuery(CategoriesByIdDocument, { ids }).categoriesById ?? [], ids);
