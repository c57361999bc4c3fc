import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { BalancePoller } from '@/entities/profile';
import { BalanceEmptyModal } from './BalanceEmptyModal';
import { useBalanceEmptyModal } from './useBalanceEmptyModal';

type Props = { enabled: boolean; gameId?: number | null; excludeFromBonuses: boolean };

/** Polls the balance during a game, and offers a deposit when there is nothing left to play with. */
export function BalanceEmptyModalContainer({ enabled, gameId, excludeFromBonuses }: Props) {
  const { isDuplicate } = useKycDuplicate();
  const isEnabled = enabled && !isDuplicate;
  const { isVisible, handleClose, handleDeposit } = useBalanceEmptyModal(
    isEnabled,
    gameId,
    excludeFromBonuses,
  );
  return (
    <>
      <BalancePoller enabled={isEnabled} />
      <BalanceEmptyModal isVisible={isVisible} onClose={handleClose} onDeposit={handleDeposit} />
    </>
  );
}
