import {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ErrorInfo, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProvidersListSkeleton } from '@/entities/games';
import {
  CMS_LOBBY_ROUTE,
  CmsPageSections,
  hydrateCmsPageWithSections,
  useCmsPageLayout,
} from '@/features/cms';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaCasinoOpenEvent } from '@/shared/analytics';
import { errorReporting } from '@/shared/platform/errorReporting';
import { COLORS, ErrorBoundary, Skeleton, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { GamesScreen } from './GamesScreen';

/** The casino's first screen: the lobby that editors compose, or the application's own. */
export function GamesLobbyScreen() {
  // What the device has of the page stands in the first frame.
  useState(() => hydrateCmsPageWithSections(CMS_LOBBY_ROUTE));
  useFocusEffect(useCallback(() => sendAppMetricaCasinoOpenEvent(), []));
  const [isBroken, setBroken] = useState(false);
  if (isBroken) return <GamesScreen />;
  return <CmsGamesGate onBroken={() => setBroken(true)} />;
}

type GateProps = {
  /** The page cannot be drawn, and never will be. */
  onBroken: () => void;
};

function CmsGames({ onBroken }: GateProps) {
  const { layout, refetch } = useCmsPageLayout(CMS_LOBBY_ROUTE);
  useCategoryForwarding(!!layout);
  if (!layout) return <GamesScreen onRefreshCmsLayout={refetch} />;
  return (
    <ErrorBoundary
      fallback={() => <GamesScreen />}
      onError={(error, info) => {
        report(error, info);
        onBroken();
      }}
    >
      <CmsPageSections layout={layout} onRefresh={refetch} testID="games-screen.cms" />
    </ErrorBoundary>
  );
}

const CmsGamesGate = withErrorBoundaryAndSuspense(CmsGames, {
  fallbackComponent: () => <CmsLobbySkeleton />,
  fallback: () => <GamesScreen />,
  onError: report,
});

function report(error: unknown, info: ErrorInfo): void {
  errorReporting.captureException(error);
  console.error('GamesLobbyScreen error:', error, info);
}

/** The composed lobby selects nothing in place: a category that a link or a strip names opens above it, once. */
function useCategoryForwarding(hasLayout: boolean): void {
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const { params } = useRoute<RouteProp<GamesStackParamList, typeof GamesStackRoutes.Games>>();
  const { categorySlug, customTitle, categoryIconUrl } = params ?? {};
  useEffect(() => {
    if (!hasLayout || !categorySlug) return;
    navigation.setParams({ categorySlug: undefined, customTitle: undefined, categoryIconUrl: undefined });
    navigation.navigate(GamesStackRoutes.CategoryGames, {
      categorySlug,
      categoryTitle: customTitle ?? '',
      categoryIconUrl,
    });
  }, [hasLayout, categorySlug, customTitle, categoryIconUrl, navigation]);
}

const CmsLobbySkeleton = () => (
  <View style={styles.waiting}>
    <Skeleton height={180} borderRadius={16} style={styles.banner} />
    <ProvidersListSkeleton />
  </View>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, gap: 24, paddingTop: 16, overflow: 'hidden', backgroundColor: COLORS.Background.Black },
  banner: { width: 'auto', marginHorizontal: 16 },
});
