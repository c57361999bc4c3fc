import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useActiveUserBonuses } from '@/entities/bonus';
import { RequiredConfirmationCard } from '@/entities/confirmation';
import { MaintenanceScreen, MaintenanceType, useMaintenanceStatus } from '@/entities/maintenance';
import { useProfile, useProfileFocusRefresh, useProfileLoad } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { MainStackRoutes, ProfileStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS, Screen, showToastSuccess, Typography } from '@/shared/ui';
import { presentCoinsPicture } from '@/shared/ui/images';
import { usePaymentFormConfig } from '../../deposits';
import { getRequiredConfirmation } from '../../getRequiredConfirmation';
import { useMethodChoice } from '../../useMethodChoice';
import { useProfileNavigation } from '../useProfileNavigation';
import { useUnsureWithdrawals, useWithdrawalsOnTheirWay } from './useUnsureWithdrawals';
import { useWithdrawalPaymentMethods } from './useWithdrawalPaymentMethods';
import { WithdrawalForm } from './WithdrawalForm';
import { WithdrawalSkeleton } from './WithdrawalSkeleton';
import { WithdrawalUnsure } from './WithdrawalUnsure';

/** The withdrawal form, or what the player has to do before it. */
export function WithdrawalRequestScreen() {
  const { t } = useTranslation(['withdrawalRequestScreen', 'passingVerify']);
  const navigation = useNavigation();
  const profileNavigation = useProfileNavigation();
  const isAuth = useAuth((state) => state.isAuth);
  const profile = useProfileLoad();
  const { config: appConfig, ...appConfigLoad } = useAppConfig();
  const methods = useWithdrawalPaymentMethods({ provider: '' });
  const config = usePaymentFormConfig('withdrawal');
  const maintenance = useMaintenanceStatus();
  const { activeBonuses } = useActiveUserBonuses({ enabled: isAuth });
  const [isHeld, setHeld] = useState(false);
  const choice = useMethodChoice(methods.withdrawalPaymentMethods);
  const method = choice.selectedPaymentMethod;
  useProfileFocusRefresh();

  /** `sentAt` of the newest unsettled request when the player asked for another withdrawal all the same. */
  const [passedOver, setPassedOver] = useState(0);
  const newestUnsure = useUnsureWithdrawals().at(-1)?.sentAt ?? 0;
  const isUnsure = !isHeld && newestUnsure > passedOver;
  const openList = () => profileNavigation.popTo(ProfileStackRoutes.Withdrawal);
  useWithdrawalsOnTheirWay({
    isForm: true,
    onArrived() {
      if (isUnsure) openList();
      // The form stays open, and what it offers is less now.
      else void useProfile.getState().loadProfileInBackground();
      showToastSuccess(t('success.requestHasBeenSent'));
    },
  });

  const header = { title: t('headerTitle'), testID: 'withdrawal.header' };
  const reload = () =>
    Promise.all([
      !profile.data && profile.refetch(),
      !appConfig && appConfigLoad.refetch(),
      methods.refetch(),
      config.refetch(),
      maintenance.refetch(),
    ]);

  if (isUnsure) {
    return <WithdrawalUnsure onOpenList={openList} onNewRequest={() => setPassedOver(newestUnsure)} />;
  }

  if (!isHeld && activeBonuses.some(({ withdrawalsBlocked }) => withdrawalsBlocked)) {
    return (
      <Screen
        header={header}
        contentStyle={styles.centre}
        footer={
          <Button
            title={t('blocked.goToBonuses')}
            onPress={() => navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Promo })}
            testID="withdrawal.goToBonuses"
          />
        }
        testID="withdrawal.blocked"
      >
        <Image aria-hidden source={presentCoinsPicture} />
        <Text style={styles.text}>{t('blocked.message')}</Text>
      </Screen>
    );
  }

  if (!isHeld && (maintenance.withdrawalDisabled || (methods.isKnown && !method))) {
    return (
      <Screen header={header} onRefresh={reload} testID="withdrawal.unavailable">
        <MaintenanceScreen type={MaintenanceType.WITHDRAWAL} />
      </Screen>
    );
  }

  // Slow bonuses hold nothing up: the server judges each request anyway.
  const isKnown = !!appConfig && config.isKnown;
  if (!profile.data || !method || !(isKnown || isHeld)) {
    const loads = [profile, appConfigLoad, methods, config];
    return (
      <Screen
        header={header}
        load={{
          data: undefined,
          loading: loads.some(({ loading }) => loading),
          // An answer without its data is a failure too.
          error: true,
          refetch: reload,
        }}
        placeholder={<WithdrawalSkeleton />}
        testID="withdrawal"
      >
        {() => null}
      </Screen>
    );
  }

  const confirmation = getRequiredConfirmation(appConfig?.otpConfiguration, profile.data, 'withdrawal');
  if (confirmation && !isHeld) {
    return (
      <Screen header={{ ...header, title: t('passingVerify:header') }} testID="withdrawal.confirmation">
        <RequiredConfirmationCard {...confirmation} purpose="withdrawal" />
      </Screen>
    );
  }

  return (
    <WithdrawalForm
      methods={methods.withdrawalPaymentMethods}
      method={method}
      onSelectMethod={(chosen) => {
        const known = methods.withdrawalPaymentMethods.find(({ id }) => id === chosen.id);
        if (known) choice.selectMethod(known);
      }}
      profile={profile.data}
      config={config.paymentFormConfig.withdrawal}
      onHold={setHeld}
    />
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
