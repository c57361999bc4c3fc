import { Pressable, StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import {
  Button,
  ButtonType,
  COLORS,
  CustomModal,
  DinaCardLogo,
  DinaModalCloseIcon,
  GradientBorder,
  Typography,
} from '@/shared/ui';

type Props = { isVisible: boolean; onClose: () => void; onVerify: () => void };

/** Told right after a withdrawal: it is paid sooner once the card is verified. */
export function DinaCardVerificationModal({ isVisible, onClose, onVerify }: Props) {
  const { t } = useTranslation(['withdrawalRequestScreen', 'transactions']);
  return (
    <CustomModal
      isVisible={isVisible}
      label={t('dinaCardPopup.title')}
      onClose={onClose}
      shouldCloseOnBackdropPress={false}
      contentStyle={styles.frame}
    >
      <GradientBorder contentStyle={styles.card} testID="withdrawal.dinaVerification.modal">
        <Pressable
          role="button"
          accessibilityLabel={t('transactions:dinaHint.close')}
          hitSlop={8}
          onPress={onClose}
          style={styles.close}
          testID="withdrawal.dinaVerification.close"
        >
          <DinaModalCloseIcon />
        </Pressable>
        <DinaCardLogo />
        <Text role="heading" style={styles.title} testID="withdrawal.dinaVerification.title">
          {t('dinaCardPopup.title')}
        </Text>
        <Text style={styles.description} testID="withdrawal.dinaVerification.description">
          {t('dinaCardPopup.description')}
        </Text>
        <Button
          title={t('dinaCardPopup.verify')}
          onPress={onVerify}
          wrapperStyle={styles.button}
          testID="withdrawal.dinaVerification.verify"
        />
        <Button
          type={ButtonType.Link}
          title={t('dinaCardPopup.cancel')}
          onPress={onClose}
          textStyle={styles.cancel}
          testID="withdrawal.dinaVerification.cancel"
        />
      </GradientBorder>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  frame: { width: 288, backgroundColor: COLORS.Transparent },
  card: { alignItems: 'center', gap: 16, padding: 16, paddingTop: 32 },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1 },
  title: {
    fontFamily: Typography.Headline1Bold.fontFamily,
    fontSize: 20,
    lineHeight: 24,
    color: COLORS.Text.Primary,
    textAlign: 'center',
  },
  description: {
    fontFamily: Typography.BodyRegular.fontFamily,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.Text.Primary,
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch' },
  cancel: { ...Typography.ButtonSmallRegular, color: COLORS.Text.Brand },
});
