import { getAppConfig, isSerbiaCountry, useAppConfig } from '@/entities/app-config';
import { fetchFresh } from '@/shared/api';
import { keepGood } from '@/shared/lib/keepGood';
import { withTimeout } from '@/shared/lib/withTimeout';
import { GetBankCardsDocument } from '../api/bankCards.federated';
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

/** The same as a single request: false when there is no answer in time. Never fails. */
export async function isDinaVerificationRequired(limitMs: number): Promise<boolean> {
  if (!isSerbiaCountry(getAppConfig()?.country?.iso)) return false;
  const answer = await withTimeout(fetchFresh(GetBankCardsDocument), limitMs).catch(() => undefined);
  return hasUnverifiedDinaCard(keepGood(answer?.getBankCards?.bankCards));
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
