import {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ErrorInfo, Suspense, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerCarouselSkeleton } from '@/entities/banner';
import { ProvidersListSkeleton } from '@/entities/games';
import {
  CMS_LOBBY_ROUTE,
  CmsPageSections,
  hydrateCmsPageWithSections,
  refreshCmsPage,
  useCmsPageLayout,
  useIsCmsPageComing,
} from '@/features/cms';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaCasinoOpenEvent } from '@/shared/analytics';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import { COLORS, ErrorBoundary, ResetBoundariesProvider, reportBroken } from '@/shared/ui';
import { GamesScreen } from './GamesScreen';

/** The casino's first screen: the lobby of the CMS, or the application's own. */
export function GamesLobbyScreen() {
  // Reads the stored page before the first render.
  useState(() => hydrateCmsPageWithSections(CMS_LOBBY_ROUTE));
  useFocusEffect(useCallback(() => sendAppMetricaCasinoOpenEvent(), []));
  const [isBroken, setBroken] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const isComing = useIsCmsPageComing(CMS_LOBBY_ROUTE);
  if (isBroken) return <GamesScreen />;
  if (isComing) return <CmsLobbySkeleton />;
  return (
    <ResetBoundariesProvider resetKey={attempt}>
      <ErrorBoundary
        resetKeys={[attempt]}
        // No automatic retry: the fallback is a working lobby, which is replaced once the page has arrived.
        onAskAgain={() => {}}
        fallback={() => <StandInLobby onPage={() => setAttempt(attempt + 1)} />}
        onError={report}
      >
        <Suspense fallback={<CmsLobbySkeleton />}>
          <CmsGamesGate onBroken={() => setBroken(true)} />
        </Suspense>
      </ErrorBoundary>
    </ResetBoundariesProvider>
  );
}

/** Shown while the page of the CMS can't be loaded. Each visit requests it again. */
function StandInLobby({ onPage }: { onPage: () => void }) {
  const announce = useLatestCallback(onPage);
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      refreshCmsPage(CMS_LOBBY_ROUTE).then(
        () => isHere && announce(),
        () => {},
      );
      return () => {
        isHere = false;
      };
    }, [announce]),
  );
  return <GamesScreen />;
}

type GateProps = {
  /** The page has arrived and fails to render. */
  onBroken: () => void;
};

function CmsGamesGate({ onBroken }: GateProps) {
  const { layout, refetch } = useCmsPageLayout(CMS_LOBBY_ROUTE);
  useCategoryForwarding(!!layout);
  if (!layout) return <GamesScreen onRefreshCmsLayout={refetch} />;
  return (
    <ErrorBoundary
      fallback={() => null}
      onError={(error, info) => {
        report(error, info);
        onBroken();
      }}
    >
      <CmsPageSections layout={layout} onRefresh={refetch} testID="games-screen.cms" />
    </ErrorBoundary>
  );
}

const report = (error: unknown, info: ErrorInfo) => reportBroken('GamesLobbyScreen', error, info);

/**
 * The CMS lobby can't show a single category itself: one that a link or a strip names opens above it, once. Navigating
 * from a screen in the background would close what lies over it, so this waits until the lobby has the focus.
 */
function useCategoryForwarding(hasLayout: boolean): void {
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const { params } = useRoute<RouteProp<GamesStackParamList, typeof GamesStackRoutes.Games>>();
  const { categorySlug, customTitle, categoryIconUrl } = params ?? {};
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!hasLayout || !categorySlug || !isFocused) return undefined;
    // A stack that mounts overwrites navigation calls of its screens' first effects.
    const timer = setTimeout(() => {
      // Another link may have come since, before this screen has rendered.
      if (!navigation.isFocused()) return;
      navigation.setParams({ categorySlug: undefined, customTitle: undefined, categoryIconUrl: undefined });
      navigation.navigate(GamesStackRoutes.CategoryGames, {
        categorySlug,
        categoryTitle: customTitle ?? '',
        categoryIconUrl,
      });
    });
    return () => clearTimeout(timer);
  }, [hasLayout, categorySlug, customTitle, categoryIconUrl, navigation, isFocused]);
}

const CmsLobbySkeleton = () => (
  <View style={styles.waiting}>
    <BannerCarouselSkeleton />
    <ProvidersListSkeleton />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, gap: 8, paddingTop: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Black },
});
