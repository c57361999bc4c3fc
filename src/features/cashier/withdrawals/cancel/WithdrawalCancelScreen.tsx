import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { type ProfileStackParamList, type ProfileStackRoutes, useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useSubmission } from '@/shared/submission';
import {
  Button,
  COLORS,
  Panel,
  Screen,
  showToastError,
  showToastSuccess,
  showToastWarning,
  Typography,
} from '@/shared/ui';
import { takeBackWithdrawal } from './takeBackWithdrawal';

/** Asks once more before a withdrawal is cancelled. */
export function WithdrawalCancelScreen() {
  const { t } = useTranslation(['withdrawalCancellation', 'withdrawals']);
  const { id } =
    useRoute<RouteProp<ProfileStackParamList, typeof ProfileStackRoutes.WithdrawalCancel>>().params;
  const goBack = useGoBack();
  const { submit, isRunning } = useSubmission({ lock: `cancelWithdrawal.${id}` });

  const confirm = async () => {
    if (!Number.isInteger(id) || id <= 0) return;
    const outcome = await submit(() => takeBackWithdrawal(id));
    if (!outcome) return;
    if (outcome.status !== 'done') return showToastError(outcome.text);
    if (outcome.value === 'unknown') return showToastWarning(t('withdrawals:outcomeUnknown'));
    // The list behind this screen reloads and shows what became of the withdrawal.
    goBack();
    if (outcome.value === 'cancelled') showToastSuccess(t('withdrawals:cancelSuccess'));
    else showToastError(t('withdrawals:cancelError'));
  };

  return (
    <Screen header={{ title: t('header'), testID: 'withdrawalCancel.header' }} testID="withdrawalCancel">
      <Panel containerStyle={styles.card}>
        <Text style={styles.question}>{t('question')}</Text>
        <View style={styles.notice}>
          <Text style={styles.info}>{t('info')}</Text>
        </View>
        <Button
          title={t('button')}
          onPress={() => void confirm()}
          isGuarded
          loading={isRunning}
          disabled={isRunning}
          testID="withdrawalCancel.confirm"
        />
      </Panel>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  question: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  notice: { padding: 16, borderRadius: 16, backgroundColor: COLORS.Background.Attention },
  info: { ...Typography.BodyRegular, color: COLORS.Text.Warning },
});
