import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { MainStackRoutes, type TabBarParamList, TabBarRoutes } from '@/navigation/routes';
import { AppConfig } from '@/shared/config';
import { useTranslation } from '@/shared/i18n';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { errorReporting } from '@/shared/platform/errorReporting';
import { WebPage } from '@/shared/platform/webPage';
import { Button, ButtonType, COLORS, FailedPlaceholder, Skeleton, Typography } from '@/shared/ui';
import { isFromSportsbook, readSportPath } from '../sportPath';
import {
  getTopEventsHtml,
  TOP_EVENTS_CARD_CLICKED,
  TOP_EVENTS_ERROR,
  TOP_EVENTS_HEIGHT,
} from './topEventsPage';

/** The sportsbook's featured events in a row. A tap on one opens it there. */
export function TopEvents() {
  const { t } = useTranslation('topEvents');
  const { config } = useAppConfig();
  const openSport = useOpenSport();
  if (!AppConfig.ARDENTIX_IFRAME_HOST || !config?.topEvents || !config.sportsbook) return null;
  return (
    <View style={styles.strip} testID="top-events">
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t('heading')}
        </Text>
        <Button
          title={t('button')}
          type={ButtonType.SecondaryGray}
          onPress={() => openSport({ url: undefined, resetKey: Date.now() })}
          testID="top-events.all"
        />
      </View>
      <View style={styles.events}>
        <Events />
      </View>
    </View>
  );
}

function useOpenSport() {
  const navigation = useNavigation();
  return (params: TabBarParamList[typeof TabBarRoutes.Sport]) =>
    navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Sport, params });
}

const Waiting = () => (
  <View style={styles.waiting}>
    <Skeleton width={288} height={TOP_EVENTS_HEIGHT} borderRadius={16} />
    <Skeleton width={288} height={TOP_EVENTS_HEIGHT} borderRadius={16} />
  </View>
);

function Events() {
  const [html] = useState(getTopEventsHtml);
  const [hasFailed, setFailed] = useState(false);
  const retry = () => setFailed(false);
  useAskAgain(hasFailed, retry);
  const openSport = useOpenSport();

  const receive = (text: string) => {
    const { action, data } = readMessage(text) ?? {};
    if (action === TOP_EVENTS_CARD_CLICKED) {
      const url = readSportPath(data?.url);
      if (url) openSport({ url });
    } else if (action === TOP_EVENTS_ERROR) {
      console.error('[TopEvents] Error:', data);
      errorReporting.captureException(new Error(String(data?.message)), { extra: data });
      setFailed(true);
    } else if (action) {
      console.warn('[TopEvents] Unknown message:', action);
    }
  };

  if (hasFailed) {
    return (
      <FailedPlaceholder onRetry={retry} testID="top-events.failed">
        <Waiting />
      </FailedPlaceholder>
    );
  }
  return (
    <WebPage
      source={{ html, baseUrl: AppConfig.ARDENTIX_IFRAME_HOST }}
      style={styles.ground}
      onMessage={({ data, url }) => {
        if (isFromSportsbook(url)) receive(data);
      }}
      onLoadError={() => setFailed(true)}
      renderLoading={Waiting}
      scrollIndicators={false}
      bounces={false}
      nestedScroll
      testID="top-events.page"
    />
  );
}

type Message = { action?: unknown; data?: Record<string, unknown> } | null;

function readMessage(text: string): Message {
  try {
    return JSON.parse(text);
  } catch (failure) {
    console.error('[TopEvents] Failed to parse message:', failure);
    errorReporting.captureException(failure);
    return null;
  }
}

const styles = StyleSheet.create({
  strip: { marginBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    marginBottom: 16,
  },
  title: { ...Typography.Headline1Bold, flexShrink: 1, color: COLORS.Text.Primary },
  events: { height: TOP_EVENTS_HEIGHT },
  ground: { backgroundColor: COLORS.Background.Black },
  waiting: {
    flexDirection: 'row',
    gap: 16,
    height: TOP_EVENTS_HEIGHT,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
});
