import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useActiveUserBonuses } from '@/entities/bonus';
import { useProfile, useProfileFocusRefresh, useProfileLoad } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { useOnReturn } from '@/shared/lib/useOnReturn';
import { Loaded, Screen, SkeletonCard } from '@/shared/ui';
import { Account } from './Account';
import { Balance } from './Balance';
import { BonusWagering } from './BonusWagering';
import { LogoutButton } from './LogoutButton';
import { NavigationPanel } from './NavigationPanel';
import { useGetWithdrawalsTotal } from './useGetWithdrawalsTotal';

/** Who the player is, what he has, and the way to everything that belongs to his account. */
export function ProfileScreen() {
  const loadProfileInBackground = useProfile((state) => state.loadProfileInBackground);
  const withdrawals = useGetWithdrawalsTotal();
  const { refetch: refetchBonuses } = useActiveUserBonuses({ enabled: useAuth(({ isAuth }) => isAuth) });
  const { load: loadWithdrawals } = withdrawals;
  useProfileFocusRefresh();
  useOnReturn(() => void refetchBonuses().catch(() => {}));
  useFocusEffect(
    useCallback(() => {
      // The line of the balance shows the failure.
      loadWithdrawals().catch(() => {});
    }, [loadWithdrawals]),
  );

  return (
    <Screen
      onRefresh={() => Promise.all([loadProfileInBackground(), loadWithdrawals(), refetchBonuses()])}
      contentStyle={{ gap: 16, paddingTop: 16 }}
      testID="profile.screen"
    >
      <Loaded
        load={useProfileLoad()}
        placeholder={
          <>
            <SkeletonCard height={88} />
            <SkeletonCard height={56} />
            <SkeletonCard height={300} />
          </>
        }
        testID="profile"
      >
        {({ kycStatus, userName, balance }) => (
          <>
            <Account kycStatus={kycStatus} userName={userName ?? ''} />
            <Balance balance={balance} withdrawals={withdrawals} />
            <BonusWagering />
            <NavigationPanel />
          </>
        )}
      </Loaded>
      <LogoutButton />
    </Screen>
  );
}
