import { Image, StyleSheet, Text } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, balanceEmptyPicture, COLORS, CustomModal, Typography } from '@/shared/ui';

type Props = { isVisible: boolean; onClose: () => void; onDeposit: () => void };

export function BalanceEmptyModal({ isVisible, onClose, onDeposit }: Props) {
  const { t } = useTranslation('balanceEmpty');
  return (
    <CustomModal
      isVisible={isVisible}
      label={t('title')}
      onClose={onClose}
      shouldCloseOnBackdropPress={false}
      closeID="balanceEmpty.close"
      scrolledStyle={styles.content}
      footer={<Button title={t('deposit')} onPress={onDeposit} testID="balanceEmpty.deposit" />}
    >
      <Image source={balanceEmptyPicture} style={styles.picture} resizeMode="contain" />
      <Text role="heading" style={styles.title} testID="balanceEmpty.title">
        {t('title')}
      </Text>
      <Text style={styles.description}>{t('description')}</Text>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24, paddingBottom: 0 },
  picture: { width: 140, height: 94 },
  title: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  description: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
});
