import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { KeyboardAvoidingView } from '@/shared/platform/keyboard';
import { AdditionalHeader, COLORS, ErrorScreen, ErrorScreenImageType, ErrorScreenType } from '@/shared/ui';
import { SupportChatWebView } from './SupportChatWebView';
import { useSupportChat } from './useSupportChat';

/** The support desk's chat in a page, for the brand that has one. */
export function SupportChatScreen() {
  const { t } = useTranslation('supportChat');
  const goBack = useGoBack();
  const untilSeen = useUntilSeen();
  const close = async () => {
    if (await untilSeen()) goBack();
  };
  const chat = useSupportChat();

  if (chat.state === 'error') {
    return (
      <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
        <ErrorScreen
          type={ErrorScreenType.TwoButton}
          imageType={ErrorScreenImageType.Error}
          title={t('title')}
          header={t('errorText')}
          onTryAgainPress={chat.retry}
        />
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <AdditionalHeader title={t('title')} testID="supportChat.header" />
      <KeyboardAvoidingView behavior="padding" style={styles.content}>
        {chat.widgetScript ? (
          <SupportChatWebView
            key={chat.attempt}
            widgetScript={chat.widgetScript}
            onReady={chat.onReady}
            onError={chat.onError}
            onClose={close}
          />
        ) : null}
        {chat.state === 'loading' && (
          <View style={styles.cover}>
            <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
          </View>
        )}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: COLORS.Background.Body },
});
