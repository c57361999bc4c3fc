import { useQuery } from '@apollo/client/react';
import { errorReporting } from '@/shared/platform/errorReporting';
import { GetWithdrawalFeeDetailsDocument } from '../../api/withdrawalMethods.federated';
import type { WithdrawalFee } from './withdrawalFee';

/** What the next withdrawal costs. Undefined until the server has told, and when it could not. */
export function useWithdrawalFee({ enabled }: { enabled: boolean }) {
  const { data, loading, refetch } = useQuery(GetWithdrawalFeeDetailsDocument, {
    skip: !enabled,
    // The last figures may be those of yesterday.
    fetchPolicy: 'network-only',
  });
  const balance = enabled ? data?.balance : undefined;
  const feeInfo: WithdrawalFee | undefined = balance
    ? {
        feePercentage: balance.feePercentage ?? null,
        remainingFreeWithdrawals: balance.remainingFreeWithdrawals ?? null,
        freeWithdrawalsPerDay: balance.freeWithdrawalsPerDay ?? null,
      }
    : undefined;
  return {
    feeInfo,
    isLoading: enabled && loading && !feeInfo,
    /** Never fails: the last figures stay. */
    refetchFee: async () => {
      if (enabled) await refetch().catch((failure) => errorReporting.captureException(failure));
    },
  };
}
