import { isDepositBlockedByKyc, useAppConfig } from '@/entities/app-config';
import { useProfileLoad } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import type { Load } from '@/shared/ui';
import { isProfileComplete } from '../complete-profile';
import { getRequiredConfirmation, type RequiredConfirmation } from '../getRequiredConfirmation';
import { useStaysOpen } from './useStay';

export type DepositGate =
  | { name: 'open' }
  | { name: 'kyc' | 'profile' }
  /** The profile or the configuration could not be loaded. */
  | { name: 'unknown'; load: Load<never> }
  | ({ name: 'confirmation' } & RequiredConfirmation);

/**
 * What the player has to do before the deposit form opens. While a deposit is running, a reload never closes the
 * form.
 */
export function useDepositGate(): DepositGate {
  const isAuth = useAuth((state) => state.isAuth);
  const { config, loading } = useAppConfig();
  const { data: profile, refetch } = useProfileLoad();

  const judge = (): DepositGate => {
    if (!isAuth || !profile || (loading && !config)) {
      const hasFailed = isAuth && profile === null;
      return { name: 'unknown', load: { data: hasFailed ? null : undefined, loading: !hasFailed, refetch } };
    }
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
