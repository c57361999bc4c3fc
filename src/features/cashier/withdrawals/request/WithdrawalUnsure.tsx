import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Screen, Typography } from '@/shared/ui';
import { emptyPaymentMethodPicture } from '@/shared/ui/images';

type Props = { onOpenList: () => void; onNewRequest: () => void };

/**
 * A request whose answer got lost and which is not in the list of withdrawals. It may still appear there, so nothing
 * here calls it failed or sends it again; the player can ask for a new one himself.
 */
export function WithdrawalUnsure({ onOpenList, onNewRequest }: Props) {
  const { t } = useTranslation(['withdrawals', 'withdrawalPopUp', 'withdrawalRequestScreen']);
  return (
    <Screen
      header={{ title: t('withdrawalRequestScreen:headerTitle'), testID: 'withdrawal.header' }}
      step="unsure"
      contentStyle={styles.content}
      footer={
        <View style={styles.buttons}>
          <Button title={t('withdrawalPopUp:button')} onPress={onOpenList} testID="withdrawal.unsure.list" />
          <Button
            type={ButtonType.Link}
            title={t('withdrawals:newRequest')}
            onPress={onNewRequest}
            testID="withdrawal.unsure.new"
          />
        </View>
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
  buttons: { gap: 12 },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary, textAlign: 'center' },
});
