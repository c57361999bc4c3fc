import { useSuspendingQuery } from '@/shared/api';
import { orderByIds } from '@/shared/lib/orderByIds';
import { CardsByIdDocument } from '../api/cards.content';

/** The cards in the order of the ids. */
export const useCardsByIdSuspense = (ids: string[]) =>
  orderByIds(useSuspendingQuery(CardsByIdDocument, { ids }).cardsById ?? [], ids);
