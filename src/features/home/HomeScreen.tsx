import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CMS_HOME_ROUTE,
  CmsPageSections,
  hydrateCmsPageWithSections,
  useCmsPageLayout,
  useReturnCount,
} from '@/features/cms';
import type { TabBarParamList, TabBarRoutes } from '@/navigation/routes';
import { errorReporting } from '@/shared/platform/errorReporting';
import { COLORS, ErrorPlaceholder, ResetBoundariesProvider, withErrorBoundaryAndSuspense } from '@/shared/ui';

/** The Home tab. What the device has of the page stands in the first frame. */
export function HomeScreen() {
  useState(() => hydrateCmsPageWithSections(CMS_HOME_ROUTE));
  // A page that could not be loaded comes by itself when the network does.
  return (
    <ResetBoundariesProvider resetKey={useReturnCount()}>
      <CmsHomeGate />
    </ResetBoundariesProvider>
  );
}

function CmsHome() {
  const { layout, refetch } = useCmsPageLayout(CMS_HOME_ROUTE);
  const { params } = useRoute<RouteProp<TabBarParamList, typeof TabBarRoutes.Home>>();
  if (!layout) return <ErrorPlaceholder onRetry={() => void refetch().catch(() => {})} />;
  return (
    <CmsPageSections
      layout={layout}
      onRefresh={refetch}
      scrollToTopId={params?.scrollToTopId}
      testID="home-screen.cms"
    />
  );
}

const CmsHomeGate = withErrorBoundaryAndSuspense(CmsHome, {
  fallbackComponent: () => <View style={styles.container} />,
  fallback: (_error, retry) => <ErrorPlaceholder onRetry={retry} />,
  onError(error, info) {
    errorReporting.captureException(error);
    console.error('CmsHomeScreen error:', error, info);
  },
});

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.Background.Black },
});
