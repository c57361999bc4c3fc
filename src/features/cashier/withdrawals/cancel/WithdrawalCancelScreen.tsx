import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { type ProfileStackParamList, type ProfileStackRoutes, useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { type Outcome, useSubmission } from '@/shared/submission';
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

  /** Also tells a player who has left the screen: it is his money. */
  const tell = (outcome: Outcome<Awaited<ReturnType<typeof takeBackWithdrawal>>>) => {
    if (outcome.status !== 'done') showToastError(outcome.text);
    else if (outcome.value === 'unknown') showToastWarning(t('withdrawals:outcomeUnknown'));
    else if (outcome.value === 'cancelled') showToastSuccess(t('withdrawals:cancelSuccess'));
    else showToastError(t('withdrawals:cancelError'));
  };

  const confirm = async () => {
    if (!Number.isInteger(id) || id <= 0) return;
    const outcome = await submit(() => takeBackWithdrawal(id), tell);
    if (!outcome) return;
    // The list behind this screen reloads and shows what became of the withdrawal.
    if (outcome.status === 'done' && outcome.value !== 'unknown') goBack();
    tell(outcome);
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
