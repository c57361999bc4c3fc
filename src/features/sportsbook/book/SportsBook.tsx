import { useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAuth } from '@/entities/session';
import { AuthStackRoutes, MainStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { errorReporting } from '@/shared/platform/errorReporting';
import { KeyboardAvoidingView } from '@/shared/platform/keyboard';
import type { WebPageHandle } from '@/shared/platform/webPage';
import { COLORS, ErrorScreen, ErrorScreenImageType, ErrorScreenType, WebPageView } from '@/shared/ui';
import { isFromSportsbook, toRoutePath } from '../sportPath';
import {
  ARDENTIX_COMMANDS,
  ARDENTIX_EVENTS,
  type ArdentixEvent,
  buildInjectCommand,
  buildInjectedBridge,
  readArdentixEvent,
} from './bridge';
import { useArdentixSession } from './useArdentixSession';

export type SportsBookHandle = {
  setCurrency(currency: string): void;
  setLang(lang: string): void;
  redirect(url: string): void;
  setOddsType(value: string): void;
};

type Props = {
  ref?: Ref<SportsBookHandle>;
  /** Called with events that the sportsbook does not handle itself. */
  onEvent?: (event: ArdentixEvent) => void;
  /** The path to show. */
  customUrl?: string;
  /** A new value opens the same path again. */
  wish?: unknown;
  /** A new value reloads the page. */
  resetSignal?: number;
};

/** A session that ends sooner was never accepted. A new one would end just as soon, in an endless loop. */
const SHORTEST_SESSION_MS = 3_000;

/** The sportsbook's page with its session. */
export function SportsBook({ resetSignal, ...props }: Props) {
  const { t } = useTranslation('sportScreen');
  const { address, error, refetch, fail } = useArdentixSession();
  // Links to a path in the sportsbook have no `resetSignal` and don't reload the page.
  const [generation, setGeneration] = useState(resetSignal);
  if (resetSignal !== undefined && resetSignal !== generation) setGeneration(resetSignal);

  const renewedAt = useRef(0);
  const renew = async () => {
    if (Date.now() - renewedAt.current < SHORTEST_SESSION_MS) return fail();
    await refetch();
    renewedAt.current = Date.now();
  };

  if (error) {
    return (
      <ErrorScreen
        type={ErrorScreenType.TwoButton}
        imageType={ErrorScreenImageType.Warning}
        header={t('notFoundScreen.title')}
        info={t('notFoundScreen.content')}
        onTryAgainPress={refetch}
      />
    );
  }
  if (!address) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator size="large" color={COLORS.Icons.Brand} />
      </View>
    );
  }
  return <SportsBookPage key={generation} {...props} address={address} onExpired={renew} onFailed={fail} />;
}

type PageProps = Omit<Props, 'resetSignal'> & {
  address: string;
  onExpired: () => void;
  onFailed: () => void;
};

function SportsBookPage({ ref, address, customUrl, wish, onEvent, onExpired, onFailed }: PageProps) {
  const navigation = useNavigation();
  const page = useRef<WebPageHandle>(null);
  const [bridge] = useState(buildInjectedBridge);
  const [isLoaded, setLoaded] = useState(false);
  const path = toRoutePath(customUrl);

  const command = (...args: Parameters<typeof buildInjectCommand>) =>
    page.current?.injectJavaScript(buildInjectCommand(...args));
  useImperativeHandle(ref, () => ({
    setCurrency: (currency) => command(ARDENTIX_COMMANDS.SET_CURRENCY, { currency }),
    setLang: (lang) => command(ARDENTIX_COMMANDS.SET_LANG, { lang }),
    redirect: (url) => command(ARDENTIX_COMMANDS.REDIRECT, { url }),
    setOddsType: (value) => command(ARDENTIX_COMMANDS.SETTINGS_SET_ODDS_TYPE, { value }),
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new wish for the same place leads there again
  useEffect(() => {
    if (isLoaded)
      page.current?.injectJavaScript(buildInjectCommand(ARDENTIX_COMMANDS.REDIRECT, { url: path }));
  }, [isLoaded, path, wish]);

  const handle = (event: ArdentixEvent) => {
    const { SIGN_IN, SIGN_UP, SESSION_EXPIRED } = ARDENTIX_EVENTS;
    const { action } = event;
    if (action === SESSION_EXPIRED) return onExpired();
    if (action !== SIGN_IN && action !== SIGN_UP) return onEvent?.(event);
    // The page has lost its session although the player is signed in.
    if (useAuth.getState().isAuth) return onExpired();
    const screen = action === SIGN_IN ? AuthStackRoutes.Authorization : AuthStackRoutes.Registration;
    navigation.navigate(MainStackRoutes.Auth, { screen });
  };

  return (
    <KeyboardAvoidingView behavior="height" style={styles.fill}>
      <WebPageView
        ref={page}
        source={{ uri: address }}
        scriptBeforeLoad={bridge}
        onMessage={({ data, url }) => {
          if (!isFromSportsbook(url, address)) return;
          try {
            const event = readArdentixEvent(data);
            if (event) handle(event);
          } catch (failure) {
            errorReporting.captureException(failure);
          }
        }}
        onLoadEnd={() => setLoaded(true)}
        onLoadError={onFailed}
        onHttpError={(status) => {
          if (status >= 500) onFailed();
        }}
        fixedTextSize
        backgroundColor={COLORS.Background.Body}
        testID="sport-screen.webview"
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.Background.Body },
});
