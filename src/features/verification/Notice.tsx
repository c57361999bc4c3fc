import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType, COLORS, openSupportChat, Typography } from '@/shared/ui';

type Props = {
  icon?: ReactNode;
  title: string;
  text?: string;
  /** The next step. */
  button?: { title: string; onPress: () => void; testID: string };
  contactSupport?: boolean;
  testID: string;
};

/** Shown by a verification screen in place of its form, with a button or a link to support. */
export function Notice({ icon, title, text, button, contactSupport, testID }: Props) {
  const { t } = useTranslation('confirmationScreen');
  return (
    <View role="status" style={styles.notice} testID={testID}>
      {icon}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
      {button && <Button {...button} wrapperStyle={styles.button} />}
      {contactSupport && (
        <Button
          type={ButtonType.Secondary}
          title={t('contactSupport')}
          onPress={openSupportChat}
          wrapperStyle={styles.button}
          testID={`${testID}.support`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
