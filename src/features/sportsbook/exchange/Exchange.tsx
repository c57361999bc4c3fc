import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useAppConfig } from '@/entities/app-config';
import { useGameLaunch } from '@/entities/games';
import { BalancePoller, useCurrency, useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { MainStackRoutes } from '@/navigation/routes';
import { isDepositUrl, isWebViewSupportedUrl } from '@/shared/lib/urls';
import { useAskAgain } from '@/shared/lib/useAskAgain';
import type { WebPageHandle } from '@/shared/platform/webPage';
import { OfflineError } from '@/shared/submission';
import { COLORS, usePageLinks, useSystemBack, WebPageView } from '@/shared/ui';
import { buildExchangeFrameHtml, EXCHANGE_FRAME_BASE_URL, readExchangeNavigation } from './exchangeFrame';
import { ExchangeFailed, ExchangeWaiting } from './states';
import { EXCHANGE_AGGREGATOR, useExchangeGame } from './useExchangeGame';

/** The exchange of a signed-in player. It is launched again each time the tab opens. */
export function Exchange() {
  const navigation = useNavigation();
  const openOutside = usePageLinks();
  const isFocused = useIsFocused();
  const { config } = useAppConfig();
  const marketCurrency = useCurrency();
  const currency = useProfile(({ profile }) => profile?.currencyId) || marketCurrency;
  const { externalId, ...game } = useExchangeGame();
  const { launch, fail, loading, error, gameUrl } = useGameLaunch(EXCHANGE_AGGREGATOR);
  const page = useRef<WebPageHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  // The open page stays until the next launch has returned another one.
  const [openUrl, setOpenUrl] = useState<string>();
  if (gameUrl && gameUrl !== openUrl) setOpenUrl(gameUrl);
  const html = useMemo(() => openUrl && buildExchangeFrameHtml(openUrl), [openUrl]);

  const start = () => {
    if (!externalId) return void game.refetch().catch(() => {});
    const exchange = { externalId, aggregator: EXCHANGE_AGGREGATOR };
    void launch({ game: exchange, currency, isDemo: false, proxyOrigin: config?.gameProxyUrl });
  };
  const startAnew = () => {
    setOpenUrl(undefined);
    start();
  };
  const giveUp = () => {
    setOpenUrl(undefined);
    fail();
  };
  const startKnown = useEffectEvent(start);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another currency is another launch
  useEffect(() => {
    if (isFocused && externalId) startKnown();
  }, [isFocused, externalId, currency]);

  useFocusEffect(
    useCallback(
      () => () => {
        if (useAuth.getState().isAuth) void useProfile.getState().loadProfileInBackground();
      },
      [],
    ),
  );
  useSystemBack(canGoBack, () => page.current?.goBack());

  const hasFailed = !openUrl && !loading && !game.loading && (!!error || !externalId);
  // Each launch begins a session of play, so only one that was never sent is repeated without the player.
  useAskAgain(hasFailed && (!externalId || error instanceof OfflineError), start);
  if (hasFailed) return <ExchangeFailed onRetry={start} />;

  const openDeposit = () => navigation.navigate(MainStackRoutes.Deposit);
  return (
    <>
      {html && (
        <WebPageView
          ref={page}
          source={{ html, baseUrl: EXCHANGE_FRAME_BASE_URL }}
          onMessage={({ data }) => {
            if (isDepositUrl(readExchangeNavigation(data) ?? '')) openDeposit();
          }}
          shouldLoad={(url) => {
            if (isDepositUrl(url)) openDeposit();
            else if (isWebViewSupportedUrl(url)) return true;
            else openOutside(url);
            return false;
          }}
          onNavigate={(state) => setCanGoBack(state.canGoBack)}
          onLoadError={giveUp}
          onHttpError={giveUp}
          onProcessLost={startAnew}
          mediaWithoutGesture
          backgroundColor={COLORS.Background.Body}
          testID="exchangeScreen.webview"
        />
      )}
      {(!html || loading) && <ExchangeWaiting />}
      <BalancePoller enabled={isFocused} />
    </>
  );
}
