import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, Typography } from '@/shared/ui';

type Props = {
  isCancelling: boolean;
  onConfirm: () => void;
  onClose: () => void;
  reveal: (view: View | null) => void;
};

/** Asks before a bonus and its money are cancelled. */
export function CancelConfirmation({ isCancelling, onConfirm, onClose, reveal }: Props) {
  const { t } = useTranslation('promo');
  const box = useRef<View>(null);
  const revealBox = useEffectEvent(() => reveal(box.current));
  useEffect(() => revealBox(), []);
  return (
    <View ref={box} role="alert" style={styles.box} testID="promoModal.confirmation">
      <Text style={styles.notice}>{t('cancelBonusText')}</Text>
      <View style={styles.buttons}>
        <Button
          title={t('cancelBonusCancel')}
          disabled={isCancelling}
          onPress={onClose}
          wrapperStyle={styles.button}
          testID="promoModal.keep"
        />
        <Button
          type={ButtonType.Secondary}
          title={t('cancelBonusConfirm')}
          loading={isCancelling}
          disabled={isCancelling}
          onPress={onConfirm}
          isGuarded
          wrapperStyle={styles.button}
          testID="promoModal.confirmCancel"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12 },
  notice: {
    ...Typography.Info,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    color: COLORS.Text.Warning,
    backgroundColor: COLORS.Background.Attention,
  },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
