import { useSuspendingQuery } from '@/shared/api';
import { orderByIds } from '@/shared/lib/orderByIds';
import { BannersByIdDocument } from './api/banners.content';

/** The banners in the order of the ids. */
export const useBannersByIdSuspense = (ids: string[]) =>
  orderByIds(useSuspendingQuery(BannersByIdDocument, { ids }).bannersById ?? [], ids);
