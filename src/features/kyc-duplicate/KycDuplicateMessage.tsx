import { StyleSheet, Text, View } from 'react-native';
import { useKycDuplicate } from '@/entities/kyc-duplicate';
import { useTranslation } from '@/shared/i18n';
import { AttentionIcon, Button, COLORS, Typography } from '@/shared/ui';
import { KycDuplicateContacts } from './KycDuplicateContacts';
import { useKycDuplicateLogin } from './useKycDuplicateLogin';

/** Tells the player about his other account and offers to sign in to it. */
export function KycDuplicateMessage({ variant }: { variant: 'popup' | 'block' }) {
  const { t } = useTranslation('kycDuplicate');
  const { contacts } = useKycDuplicate();
  const { login, pending } = useKycDuplicateLogin();
  const loginButton = (
    <Button
      title={t('button')}
      onPress={login}
      loading={pending}
      disabled={pending}
      testID={`kycDuplicate.${variant}.login`}
    />
  );
  if (variant === 'popup')
    return (
      <View style={styles.message}>
        <View style={styles.centred}>
          <AttentionIcon width={37} height={37} color={COLORS.State.Orange} />
          <Text role="heading" style={styles.title}>
            {t('title')}
          </Text>
          <Text style={[styles.text, styles.centredText]}>{t('message')}</Text>
          <KycDuplicateContacts contacts={contacts} alignItems="center" />
        </View>
        {loginButton}
      </View>
    );
  return (
    <View style={styles.message}>
      <View style={styles.row}>
        <AttentionIcon color={COLORS.State.Orange} />
        <View style={styles.texts}>
          <Text style={styles.text}>{t('message')}</Text>
          <KycDuplicateContacts contacts={contacts} alignItems="flex-start" />
        </View>
      </View>
      {loginButton}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { gap: 16 },
  centred: { alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 12 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Primary },
  centredText: { textAlign: 'center' },
});
