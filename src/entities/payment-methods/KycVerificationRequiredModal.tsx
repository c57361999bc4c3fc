import { StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, COLORS, CustomModal, TextLink, Typography } from '@/shared/ui';

type Props = { isVisible: boolean; onClose: () => void; onContinue: () => void };

const ID = 'payments.verificationRequired';

/** The player has to prove who he is before he can go on. */
export function KycVerificationRequiredModal({ isVisible, onClose, onContinue }: Props) {
  const { t } = useTranslation('paymentsScreen');
  return (
    <CustomModal
      isVisible={isVisible}
      label={t('verificationRequired.title')}
      onClose={onClose}
      shouldCloseOnBackdropPress={false}
      closeID={`${ID}.close`}
      scrolledStyle={styles.content}
      footer={
        <Button title={t('verificationRequired.button')} onPress={onContinue} testID={`${ID}.button`} />
      }
    >
      <Text role="heading" style={styles.title} testID={`${ID}.modal`}>
        {t('verificationRequired.title')}
      </Text>
      <Text style={styles.text}>{t('verificationRequired.text')}</Text>
      <Text style={styles.text}>
        {`• ${t('verificationRequired.completeKyc')} `}
        <TextLink
          title={t('verificationRequired.kycVerificationLink')}
          onPress={onContinue}
          testID={`${ID}.kycLink`}
        />
      </Text>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 0 },
  title: { ...Typography.Headline1Bold, paddingRight: 24, color: COLORS.Text.Primary },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
});
