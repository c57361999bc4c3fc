import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { type DepositStackParamList, DepositStackRoutes } from '@/navigation/routes';
import { t } from '@/shared/i18n';
import { showToastError } from '@/shared/ui';
import { forgetDeposit, type useDepositLoading, useRunningDeposit } from '../deposits';
import { useIsSeen } from './useIsSeen';

/** Tells the player how his deposit has ended once the server knows it, unless he is on the payment page. */
export function useDepositOutcome({ stopDepositLoading }: ReturnType<typeof useDepositLoading>): void {
  const navigation = useNavigation<NativeStackNavigationProp<DepositStackParamList>>();
  const deposit = useRunningDeposit((state) => state.deposit);
  const isSeen = useIsSeen();
  const outcome =
    isSeen && deposit?.stage !== 'page' && (deposit?.state === 'success' || deposit?.state === 'failure')
      ? deposit.state
      : undefined;

  const tell = useEffectEvent(() => {
    stopDepositLoading();
    if (outcome === 'success' || deposit?.stage === 'outside') {
      navigation.replace(DepositStackRoutes.Response, { success: outcome === 'success' });
      return;
    }
    // A payment that the player has given up himself needs no words.
    if (deposit?.stage !== 'left') showToastError(t('errors:smthWentWrong'));
    forgetDeposit();
  });
  useEffect(() => {
    if (outcome) tell();
  }, [outcome]);
}
