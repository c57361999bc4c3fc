import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/shared/i18n';
import { Button, ButtonType } from '../button';
import { openSupportChat } from '../support/openSupportChat';
import { COLORS, Typography } from '../theme';

type Props = {
  title?: string;
  errorTitle?: string;
  errorDescription?: string;
  retryButtonTitle?: string;
  /** Its message is shown as a third line. */
  error?: { message: string } | null;
  showError?: boolean;
  /** Drawn in place of the error block. */
  customContent?: ReactNode;
  onRetry?: () => void;
  /** Also offers the support chat, where a failure leaves the player without another way. */
  contactSupport?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The place of data that failed to load, with a retry button. */
export function ErrorPlaceholder({
  title,
  errorTitle,
  errorDescription,
  retryButtonTitle,
  error,
  showError = true,
  customContent,
  onRetry,
  contactSupport = false,
  containerStyle,
  testID,
}: Props) {
  const { t } = useTranslation(['errorPlaceholder', 'confirmationScreen']);
  const { bottom } = useSafeAreaInsets();
  const block = (
    <View style={styles.block}>
      <Text style={styles.errorTitle}>{errorTitle || t('defaultTitle')}</Text>
      <Text style={styles.text}>{errorDescription || t('defaultDescription')}</Text>
      {error && <Text style={styles.text}>{error.message}</Text>}
      <Button
        type={ButtonType.Main}
        title={retryButtonTitle || t('defaultRetryButton')}
        onPress={onRetry}
        containerStyle={styles.button}
        testID={testID && `${testID}.retry`}
      />
      {contactSupport && (
        <Button
          type={ButtonType.Link}
          title={t('confirmationScreen:contactSupport')}
          onPress={openSupportChat}
          containerStyle={styles.support}
          testID={testID && `${testID}.support`}
        />
      )}
    </View>
  );
  return (
    <View style={[styles.container, containerStyle, { paddingBottom: bottom + 16 }]} testID={testID}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {customContent ?? (showError && block)}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: 16, backgroundColor: COLORS.Background.Black },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  errorTitle: { ...Typography.Headline1Bold, color: COLORS.Text.Primary, textAlign: 'center' },
  text: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
  button: { minWidth: 120, marginTop: 8 },
  support: { marginVertical: 4 },
});
