import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useGamePlayableFunds } from '@/entities/bonus';
import { useProfile } from '@/entities/profile';
import { MainStackRoutes } from '@/navigation/routes';
import { useConfirmedEmptyBalance } from './useConfirmedEmptyBalance';

/** Opens once each time the money runs out, unless a bonus can still be played in this game. */
export function useBalanceEmptyModal(
  enabled: boolean,
  gameId: number | null | undefined,
  excludeFromBonuses: boolean,
) {
  const navigation = useNavigation();
  // An unknown balance is not zero.
  const isEmpty = useProfile((state) => state.profile?.balance?.amount === 0);
  const { confirmed } = useConfirmedEmptyBalance(enabled);
  const { hasUsableBonus, hasFreeSpins, resolved } = useGamePlayableFunds({
    gameId,
    excludeFromBonuses,
    enabled: enabled && isEmpty,
  });
  const [isDismissed, setDismissed] = useState(false);
  if (isDismissed && !isEmpty) setDismissed(false);
  const isStuck = enabled && isEmpty && confirmed && resolved && !hasUsableBonus && !hasFreeSpins;

  const handleClose = () => setDismissed(true);
  return {
    isVisible: isStuck && !isDismissed,
    handleClose,
    handleDeposit() {
      handleClose();
      navigation.navigate(MainStackRoutes.Deposit);
    },
  };
}
