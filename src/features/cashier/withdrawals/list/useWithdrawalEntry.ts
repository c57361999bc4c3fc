import { useState } from 'react';
import { isKycConfirmed, useAppConfig } from '@/entities/app-config';
import { useProfile } from '@/entities/profile';
import { ProfileStackRoutes } from '@/navigation/routes';
import { sendAppMetricaWithdrawalRequestButtonEvent } from '@/shared/analytics';
import { usePressLock } from '@/shared/submission';
import { useProfileNavigation } from '../useProfileNavigation';
import { type BankAccountBlock, resolveBankAccountBlock, resolveDepositsBlocked } from './withdrawalBlock';

type Notice = BankAccountBlock | 'no_deposits';

/** The way to a new withdrawal: to the form, or to what the player has to do before it. */
export function useWithdrawalEntry() {
  const navigation = useProfileNavigation();
  const { config } = useAppConfig();
  const { isRunning, run } = usePressLock();
  const [notice, setNotice] = useState<Notice>();
  const [isNoticeVisible, setNoticeVisible] = useState(false);

  const tell = (next: Notice) => {
    setNotice(next);
    setNoticeVisible(true);
  };

  const enter = async () => {
    sendAppMetricaWithdrawalRequestButtonEvent();
    const { profile } = useProfile.getState();
    if (profile?.settings?.needKycBeforeWithdrawal && !isKycConfirmed(profile.kycStatus)) {
      navigation.navigate(ProfileStackRoutes.PassingVerification);
      return;
    }
    if (config?.requireBankAccountVerificationBeforeWithdrawal) {
      const block = await resolveBankAccountBlock();
      if (block) return tell(block);
    }
    if (await resolveDepositsBlocked()) return tell('no_deposits');
    navigation.navigate(ProfileStackRoutes.WithdrawalRequest);
  };

  return {
    handleWithdraw: () => void run(enter),
    isChecking: isRunning,
    notice,
    isNoticeVisible,
    closeNotice: () => setNoticeVisible(false),
  };
}

export type WithdrawalEntry = ReturnType<typeof useWithdrawalEntry>;
