import { useSuspendingQuery } from '@/shared/api';
import { orderByIds } from '@/shared/lib/orderByIds';
import { QabsByIdDocument } from './api/qabs.content';

/** The buttons in the order of the ids. */
export const useQabsByIdSuspense = (ids: string[]) =>
  orderByIds(useSuspendingQuery(QabsByIdDocument, { ids }).qabsById ?? [], ids);
