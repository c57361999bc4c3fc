import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/shared/i18n';
import { COLORS, ErrorScreen, ErrorScreenImageType, ErrorScreenType } from '@/shared/ui';

export const ExchangeWaiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
  </View>
);

export function ExchangeFailed({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation('exchangeScreen');
  return (
    <ErrorScreen
      type={ErrorScreenType.TwoButton}
      imageType={ErrorScreenImageType.Warning}
      title={t('title')}
      header={t('error.title')}
      info={t('error.content')}
      onTryAgainPress={onRetry}
    />
  );
}

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
