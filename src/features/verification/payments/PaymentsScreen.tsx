import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { isKycConfirmed, isSerbiaCountry, useAppConfig, useIsIndiaInstance } from '@/entities/app-config';
import { KycVerificationRequiredModal, useBankAccounts, useBankCards } from '@/entities/payment-methods';
import { useProfile } from '@/entities/profile';
import { type ProfileStackParamList, ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { Screen, showToastError } from '@/shared/ui';
import { BankAccountsSection } from './BankAccountsSection';
import { BankCardsSection } from './BankCardsSection';
import { PaymentsSkeleton } from './PaymentMethodsSection';

/** The player's bank accounts and, in Serbia, his cards; from here he adds and verifies them. */
export function PaymentsScreen() {
  const { t } = useTranslation(['profileStackNavigator', 'errors']);
  const navigation = useNavigation<NavigationProp<ProfileStackParamList>>();
  const { config, ...configuration } = useAppConfig();
  const isSerbia = isSerbiaCountry(config?.country?.iso);
  const isIndia = useIsIndiaInstance();
  const accounts = useBankAccounts();
  const cards = useBankCards({ enabled: isSerbia });
  const [isVerificationRequired, setVerificationRequired] = useState(false);

  /** Reloads everything, even if a part fails; then rejects with the first failure. */
  const refresh = async (withCards: boolean) => {
    const { loadProfileInBackground } = useProfile.getState();
    const requests = [loadProfileInBackground(), accounts.refetch(), withCards && cards.refetch()];
    await Promise.allSettled(requests);
    await Promise.all(requests);
  };
  const refreshSilently = useLatestCallback((withCards: boolean) => void refresh(withCards).catch(() => {}));
  // Cards load once it is known that the market has them.
  useFocusEffect(useCallback(() => refreshSilently(isSerbia), [refreshSilently, isSerbia]));

  const untilSeen = useUntilSeen();
  /** A player who is not verified has to do that first. */
  const whenConfirmed = async (go: () => void) => {
    const { profile, loadProfile } = useProfile.getState();
    const known = profile ?? (await loadProfile());
    if (!profile && !(await untilSeen())) return;
    if (!known) showToastError(t('errors:smthWentWrong'));
    else if (isKycConfirmed(known.kycStatus)) go();
    else setVerificationRequired(true);
  };

  const openAdding = () =>
    navigation.navigate(ProfileStackRoutes.AddBankAccount, {
      hasExistingAccounts: accounts.bankAccounts.length > 0,
    });
  const verify = (method: { bankAccountId: number } | { bankCardId: number }) =>
    whenConfirmed(() => navigation.navigate(ProfileStackRoutes.PaymentsVerify, method));

  return (
    <>
      <Screen
        header={{ title: t('payments') }}
        load={{ ...configuration, data: config ?? (configuration.loading ? undefined : null) }}
        placeholder={<PaymentsSkeleton />}
        onRefresh={() => refresh(isSerbia)}
        contentStyle={{ gap: 24 }}
        testID="payments.screen"
      >
        {() => (
          <>
            <BankAccountsSection
              load={accounts}
              canAddBankAccount={accounts.canAddBankAccount}
              onAddBankAccount={isIndia ? openAdding : () => whenConfirmed(openAdding)}
              onVerifyBankAccount={(bankAccountId) => verify({ bankAccountId })}
            />
            {isSerbia && (
              <BankCardsSection load={cards} onVerifyBankCard={(bankCardId) => verify({ bankCardId })} />
            )}
          </>
        )}
      </Screen>
      <KycVerificationRequiredModal
        isVisible={isVerificationRequired}
        onClose={() => setVerificationRequired(false)}
        onContinue={() => {
          setVerificationRequired(false);
          navigation.navigate(ProfileStackRoutes.PersonalAreaStack);
        }}
      />
    </>
  );
}
