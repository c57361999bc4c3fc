import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppConfig, useIsAppConfigSettled } from '@/entities/app-config';
import { type GameV2, useGameLaunch } from '@/entities/games';
import { useCurrency } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { AuthStackRoutes, MainStackRoutes, TabBarRoutes } from '@/navigation/routes';
import { isDepositUrl, isGamesUrl, isWebViewSupportedUrl } from '@/shared/lib/urls';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import { useUntilSeen } from '@/shared/lib/useUntilSeen';
import { usePagePress } from '@/shared/platform/webPage';
import { getKnownText, getServerMessage, OfflineError } from '@/shared/submission';
import {
  COLORS,
  ErrorPlaceholder,
  openExternalUrl,
  useScreenInsets,
  Waiting,
  WebPageView,
} from '@/shared/ui';
import { BalanceEmptyModalContainer } from './empty-balance/BalanceEmptyModalContainer';

type Props = { game: GameV2; isDemo: boolean; isFocused: boolean };

/** Launches the game once and shows its page. Data that arrives later does not launch it again. */
export function GamePage({ game, isDemo, isFocused }: Props) {
  const { config } = useAppConfig();
  const currency = useCurrency();
  const { launch, fail, gameUrl, gameHtml, error } = useGameLaunch(game.aggregator);
  const { bottom } = useScreenInsets();
  const { touches, mayOpen } = usePagePress();
  const shouldLoad = useGameLinks(mayOpen);

  const start = () =>
    void launch({ game, currency, isDemo, proxyOrigin: game.gameProxyUrl || config?.gameProxyUrl });
  const startFirst = useEffectEvent(start);
  // Currency and proxy come with the configuration.
  const canStart = useIsAppConfigSettled();
  useEffect(() => {
    if (canStart) startFirst();
  }, [canStart]);
  // Each launch begins a session of play, so only one that was never sent is repeated without the player.
  useAskAgain(error instanceof OfflineError, start);

  if (error) {
    return (
      <ErrorPlaceholder
        errorDescription={getKnownText(error) ?? getServerMessage(error)}
        onRetry={start}
        containerStyle={{ backgroundColor: COLORS.Background.Body }}
        testID="playScreen.error"
      />
    );
  }
  if (!gameUrl && !gameHtml) return <Waiting />;
  return (
    <>
      <View {...touches} style={styles.page}>
        <WebPageView
          source={gameHtml ? { html: gameHtml, baseUrl: '' } : { uri: gameUrl ?? '' }}
          shouldLoad={shouldLoad}
          onLoadError={fail}
          bounces={false}
          backgroundColor={COLORS.Background.Body}
          containerStyle={{ paddingBottom: bottom }}
          testID="playScreen.webview"
        />
      </View>
      <BalanceEmptyModalContainer
        enabled={!isDemo && isFocused}
        gameId={game.gameId}
        excludeFromBonuses={game.excludeFromBonuses ?? false}
      />
    </>
  );
}

/**
 * When a game links to the casino or to the deposit, the application opens its own screen. Links of frames inside the
 * game, such as advertisements, are ignored. A game that has ended closes once the player is back on it.
 */
function useGameLinks(mayOpen: (url: string) => boolean) {
  const navigation = useNavigation();
  const untilSeen = useUntilSeen();
  const close = async () => {
    if (await untilSeen()) navigation.navigate(MainStackRoutes.TabBar, { screen: TabBarRoutes.Games });
  };
  return (url: string, isTopFrame: boolean): boolean => {
    if (!isTopFrame) return isWebViewSupportedUrl(url);
    if (isGamesUrl(url)) {
      void close();
      return false;
    }
    if (isDepositUrl(url)) {
      if (useAuth.getState().isAuth) navigation.navigate(MainStackRoutes.Deposit);
      else navigation.navigate(MainStackRoutes.Auth, { screen: AuthStackRoutes.Authorization });
      return false;
    }
    if (isWebViewSupportedUrl(url)) return true;
    if (mayOpen(url)) void openExternalUrl(url);
    return false;
  };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
