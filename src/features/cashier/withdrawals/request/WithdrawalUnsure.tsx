import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { fetchWithdrawals } from '@/entities/withdrawals';
import { ProfileStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { poll } from '@/shared/lib/poll';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import { Button, COLORS, Screen, showToastSuccess, Typography } from '@/shared/ui';
import { emptyPaymentMethodPicture } from '@/shared/ui/images';
import { useProfileNavigation } from '../useProfileNavigation';
import { forgetUnsureWithdrawal, isUnsureWithdrawal, useSentWithdrawals } from './sendWithdrawal';

const INTERVAL_MS = 3_000;

/**
 * A request whose answer got lost and which does not stand among the withdrawals. It may still arrive there, so nothing
 * here calls it failed or asks for it again.
 */
export function WithdrawalUnsure() {
  const { t } = useTranslation(['withdrawals', 'withdrawalPopUp', 'withdrawalRequestScreen']);
  const navigation = useProfileNavigation();
  const openList = () => {
    forgetUnsureWithdrawal();
    navigation.popTo(ProfileStackRoutes.Withdrawal);
  };

  const look = useLatestCallback(async (isWanted: () => boolean) => {
    const withdrawals = await fetchWithdrawals();
    const { unsure } = useSentWithdrawals.getState();
    if (!isWanted() || !unsure || !withdrawals.some((each) => isUnsureWithdrawal(unsure, each))) return;
    openList();
    showToastSuccess(t('withdrawalRequestScreen:success.requestHasBeenSent'));
  });
  useFocusEffect(useCallback(() => poll(look, INTERVAL_MS, { atOnce: true }), [look]));

  return (
    <Screen
      header={{ title: t('withdrawalRequestScreen:headerTitle'), testID: 'withdrawal.header' }}
      step="unsure"
      contentStyle={styles.content}
      footer={
        <Button title={t('withdrawalPopUp:button')} onPress={openList} testID="withdrawal.unsure.list" />
      }
      testID="withdrawal.unsure"
    >
      <Image aria-hidden source={emptyPaymentMethodPicture} />
      <View role="alert">
        <Text style={styles.text}>{t('withdrawals:outcomeUnknown')}</Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
