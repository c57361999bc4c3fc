import { useQuery } from '@apollo/client/react';
import type { DocumentType, VariablesOf } from '@/shared/api/federated';
import { keepGood } from '@/shared/lib/keepGood';
import { type TopWinnerItemFragmentDoc, TopWinnersDocument } from './api/winners.federated';

export type TopWinner = DocumentType<typeof TopWinnerItemFragmentDoc>;

const TOP_WINNERS_LIMIT = 30;

type Filter = Pick<VariablesOf<typeof TopWinnersDocument>, 'categorySlugs' | 'mode'>;

/** The latest wins, reloaded each time the pane is shown. */
export function useTopWinners({ categorySlugs, mode }: Filter) {
  const { data, loading, error, refetch } = useQuery(TopWinnersDocument, {
    variables: { categorySlugs, limit: TOP_WINNERS_LIMIT, mode: mode ?? undefined },
    fetchPolicy: 'no-cache',
  });
  const answer = data?.topWinners;
  return {
    winners: keepGood(answer?.items),
    currency: answer?.currency ?? '',
    loading,
    hasFailed: !loading && !answer && !!error,
    refetch,
  };
}
