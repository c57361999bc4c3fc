import { usePagedQuery } from '@/shared/api';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import { type CasinoBetFragmentDoc, GetCasinoBetsDocument } from './api/casinoBets.federated';

export type CasinoBet = DocumentType<typeof CasinoBetFragmentDoc>;

type Input = VariablesOf<typeof GetCasinoBetsDocument>['input'];

/** The player's casino bets in the server's order: all of them, or those that `filter` names. */
export const useCasinoBets = (filter: Omit<Input, 'page' | 'pageSize'>) =>
  usePagedQuery(GetCasinoBetsDocument, {
    variablesOf: (page) => ({ input: { ...filter, page, pageSize: 20 } }),
    read: ({ getCasinoBets }) => getCasinoBets,
  });
