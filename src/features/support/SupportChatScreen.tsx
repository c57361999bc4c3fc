import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { useGoBack } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { KeyboardAvoidingView } from '@/shared/platform/keyboard';
import {
  AdditionalHeader,
  COLORS,
  ErrorScreen,
  ErrorScreenImageType,
  ErrorScreenType,
  useScreenInsets,
} from '@/shared/ui';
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
  const { top, bottom } = useScreenInsets();
  const screen = [styles.screen, { paddingTop: top, paddingBottom: bottom }];

  if (chat.state === 'error') {
    return (
      <View style={screen}>
        <ErrorScreen
          type={ErrorScreenType.TwoButton}
          imageType={ErrorScreenImageType.Error}
          title={t('title')}
          header={t('errorText')}
          onTryAgainPress={chat.retry}
        />
      </View>
    );
  }
  return (
    <View style={screen}>
      <AdditionalHeader title={t('title')} testID="supportChat.header" />
      <KeyboardAvoidingView
        behavior="padding"
        // In an iPhone's sheet the keyboard covers more than the layout tells.
        automaticOffset={Platform.OS === 'ios'}
        style={styles.content}
      >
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
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.Background.Black },
  content: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: COLORS.Background.Body },
});
