import { isSerbiaCountry, useAppConfig } from '@/entities/app-config';
import { hasUnverifiedDinaCard, useBankCards } from '../useBankCards';

/** Whether a DinaCard of the player waits for its verification. Only Serbia has such cards, so only there it asks. */
export function useDinaVerificationRequired() {
  const { config, loading: isConfigLoading } = useAppConfig();
  const enabled = isSerbiaCountry(config?.country?.iso);
  const { bankCards, loading, isRefetching, refetch } = useBankCards({ enabled });
  return {
    dinaVerificationRequired: hasUnverifiedDinaCard(bankCards),
    loading: isConfigLoading || loading || isRefetching,
    refetch: async () => {
      if (enabled) await refetch();
    },
  };
}

type Word = string | null | undefined;
type Transaction = { dinaVerificationRequired: boolean; status: Word; type: Word };

/** A withdrawal that waits, perhaps for the card's verification. */
export const shouldShowDinaVerificationHint = ({
  dinaVerificationRequired,
  status,
  type,
}: Transaction): boolean =>
  dinaVerificationRequired &&
  type === 'WITHDRAWAL' &&
  (status === 'PENDING' || status === 'PENDING_APPROVAL');
