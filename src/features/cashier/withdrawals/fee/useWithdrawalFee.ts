import { useQuery } from '@apollo/client/react';
import type { DocumentType } from '@/shared/api/federated';
import { errorReporting } from '@/shared/platform/errorReporting';
import { GetWithdrawalFeeDetailsDocument } from '../../api/withdrawalMethods.federated';
import type { WithdrawalFee } from './withdrawalFee';

type Answer = Partial<DocumentType<typeof GetWithdrawalFeeDetailsDocument>>;

const readFee = (answer: Answer | undefined): WithdrawalFee | undefined =>
  answer?.balance
    ? {
        feePercentage: answer.balance.feePercentage ?? null,
        remainingFreeWithdrawals: answer.balance.remainingFreeWithdrawals ?? null,
        freeWithdrawalsPerDay: answer.balance.freeWithdrawalsPerDay ?? null,
      }
    : undefined;

/** The fee of the next withdrawal. Undefined until the server has answered, and after a failure. */
export function useWithdrawalFee({ enabled }: { enabled: boolean }) {
  const { data, loading, refetch } = useQuery(GetWithdrawalFeeDetailsDocument, {
    skip: !enabled,
    // Cached figures may be those of yesterday.
    fetchPolicy: 'network-only',
  });
  const feeInfo = enabled ? readFee(data) : undefined;
  return {
    feeInfo,
    isLoading: loading && !feeInfo,
    /** Reloads the fee. Never fails: without an answer the last figures stay on screen. */
    refetchFee: async (): Promise<WithdrawalFee | undefined> => {
      if (!enabled) return undefined;
      try {
        return readFee((await refetch()).data);
      } catch (failure) {
        errorReporting.captureException(failure);
        return undefined;
      }
    },
  };
}
