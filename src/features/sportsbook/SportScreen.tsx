import { type RouteProp, useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { useBalancePolling } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import type { TabBarParamList, TabBarRoutes } from '@/navigation/routes';
import { sendAppMetricaSportOpenEvent } from '@/shared/analytics';
import { AppConfig } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { ButtonType, COLORS, ErrorScreen, ErrorScreenImageType } from '@/shared/ui';
import { SportsBook } from './book/SportsBook';

const BALANCE_INTERVAL_MS = 3_000;

/** The Sport tab. */
export function SportScreen() {
  const { t } = useTranslation('sportScreen');
  const { params } = useRoute<RouteProp<TabBarParamList, typeof TabBarRoutes.Sport>>();
  const { config, refetch } = useAppConfig();
  const isFocused = useIsFocused();
  const isAuth = useAuth((state) => state.isAuth);
  useBalancePolling(isFocused && isAuth && !!config?.sportsbook, BALANCE_INTERVAL_MS);

  useFocusEffect(
    useCallback(() => {
      sendAppMetricaSportOpenEvent();
      refetch().catch(() => {});
    }, [refetch]),
  );

  // Only the server, or a build without the sportsbook's address, can say that it is off.
  const isOff = !AppConfig.ARDENTIX_IFRAME_HOST || (config && !config.sportsbook);
  return (
    <View style={styles.screen} testID="sport-screen">
      {isOff ? (
        <ErrorScreen
          imageType={ErrorScreenImageType.Warning}
          header={t('notAvailableScreen.title')}
          info={t('notFoundScreen.content')}
          goHomeBtnType={ButtonType.Main}
        />
      ) : (
        // Each tap on an event brings new parameters, even for the same event.
        <SportsBook customUrl={params?.url} wish={params?.url && params} resetSignal={params?.resetKey} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.Background.Black } });
