import { StyleSheet, View } from 'react-native';
import { useAppConfig, useIsExchangeEnabled } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { useTranslation } from '@/shared/i18n';
import { ButtonType, COLORS, ErrorScreen, ErrorScreenImageType } from '@/shared/ui';
import { Exchange } from './Exchange';
import { ExchangeAuthGate } from './ExchangeAuthGate';
import { ExchangeFailed, ExchangeWaiting } from './states';

/** The Exchange tab: players bet against each other. */
export const ExchangeScreen = () => (
  <View style={styles.screen} testID="exchangeScreen">
    <Content />
  </View>
);

function Content() {
  const { t } = useTranslation('exchangeScreen');
  const { config, loading, refetch } = useAppConfig();
  const isEnabled = useIsExchangeEnabled();
  const isAuth = useAuth((state) => state.isAuth);
  const epoch = useAuth((state) => state.epoch);

  if (!config) return loading ? <ExchangeWaiting /> : <ExchangeFailed onRetry={refetch} />;
  if (!isEnabled) {
    return (
      <ErrorScreen
        title={t('title')}
        header={t('notAvailable.title')}
        info={t('notAvailable.content')}
        imageType={ErrorScreenImageType.Warning}
        goHomeBtnType={ButtonType.Main}
      />
    );
  }
  return isAuth ? <Exchange key={epoch} /> : <ExchangeAuthGate />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.Background.Black } });
