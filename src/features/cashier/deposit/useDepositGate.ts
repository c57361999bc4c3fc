import { isDepositBlockedByKyc, useAppConfig } from '@/entities/app-config';
import { useProfileLoad } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { isProfileComplete } from '../complete-profile';
import { getRequiredConfirmation, type RequiredConfirmation } from '../getRequiredConfirmation';
import { useStaysOpen } from './useStay';

export type DepositGate =
  | { name: 'waiting' | 'kyc' | 'profile' | 'open' }
  /** Nobody knows yet who wants to pay. */
  | { name: 'failed'; retry: () => void }
  | ({ name: 'confirmation' } & RequiredConfirmation);

/** What stands between the player and the deposit form. While a deposit runs, nothing that loads anew closes it. */
export function useDepositGate(): DepositGate {
  const isAuth = useAuth((state) => state.isAuth);
  const { config, loading } = useAppConfig();
  const { data: profile, refetch } = useProfileLoad();

  const judge = (): DepositGate => {
    if (isAuth && profile === null) return { name: 'failed', retry: () => void refetch().catch(() => {}) };
    if (!isAuth || !profile || (loading && !config)) return { name: 'waiting' };
    if (isDepositBlockedByKyc(config?.kycConfiguration, profile.kycStatus)) return { name: 'kyc' };
    const confirmation = getRequiredConfirmation(config?.otpConfiguration, profile, 'deposit');
    if (confirmation) return { name: 'confirmation', ...confirmation };
    const needsData = config?.depositConfiguration?.requirePersonalInformationBeforeDeposit === true;
    return { name: needsData && !isProfileComplete(profile) ? 'profile' : 'open' };
  };

  const gate = judge();
  const isOpen = useStaysOpen(gate.name === 'open');
  return isAuth && isOpen ? { name: 'open' } : gate;
}
