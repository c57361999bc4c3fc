import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import type { ContactMethod } from '@/shared/lib/contact';
import { Button, COLORS, Typography, VerifiedBadge } from '@/shared/ui';

type Props = { type: ContactMethod; onDone: () => void };

export function VerificationSuccess({ type, onDone }: Props) {
  const { t } = useTranslation('validation');
  return (
    <>
      <View role="status" style={styles.success}>
        <VerifiedBadge width={48} height={48} />
        <Text style={styles.text}>{t(type === 'email' ? 'emailSuccessMessage' : 'phoneSuccessMessage')}</Text>
      </View>
      <Button title={t('done')} onPress={onDone} testID="verify.success.done.button" />
    </>
  );
}

const styles = StyleSheet.create({
  success: { alignItems: 'center', gap: 12, paddingVertical: 8 },
  text: { ...Typography.Headline3Bold, color: COLORS.Text.Primary, textAlign: 'center' },
});
