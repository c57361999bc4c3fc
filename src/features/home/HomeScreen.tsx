import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ErrorInfo, useState } from 'react';
import {
  CMS_HOME_ROUTE,
  CmsPageSections,
  forgetCmsPage,
  hydrateCmsPageWithSections,
  refreshCmsPage,
  useCmsPageLayout,
  useIsCmsPageComing,
} from '@/features/cms';
import type { TabBarParamList, TabBarRoutes } from '@/navigation/routes';
import { wasAwaitedInVain } from '@/shared/api';
import { reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { HomeSkeleton } from './HomeSkeleton';
import { LegacyHome } from './LegacyHome';

/** The Home tab: the page of the CMS, or the application's own where there is none. */
export function HomeScreen() {
  // Reads the stored page before the first render.
  useState(() => hydrateCmsPageWithSections(CMS_HOME_ROUTE));
  const { params } = useRoute<RouteProp<TabBarParamList, typeof TabBarRoutes.Home>>();
  return useIsCmsPageComing(CMS_HOME_ROUTE) ? (
    <HomeSkeleton />
  ) : (
    <CmsHomeGate scrollToTopId={params?.scrollToTopId} />
  );
}

type Props = { scrollToTopId: number | undefined };

function CmsHome({ scrollToTopId }: Props) {
  const { layout, refetch } = useCmsPageLayout(CMS_HOME_ROUTE);
  return layout ? (
    <CmsPageSections
      layout={layout}
      onRefresh={refetch}
      scrollToTopId={scrollToTopId}
      testID="home-screen.cms"
    />
  ) : (
    <LegacyHome onRefreshCmsLayout={refetch} scrollToTopId={scrollToTopId} />
  );
}

const fetchPage = () => refreshCmsPage(CMS_HOME_ROUTE);

const CmsHomeGate = withErrorBoundaryAndSuspense(CmsHome, {
  fallbackComponent: HomeSkeleton,
  // A page that failed to load is retried automatically, or when the player pulls to refresh.
  fallback: (error, retry, { scrollToTopId }) => (
    <LegacyHome
      onRefreshCmsLayout={() => fetchPage().then(retry)}
      scrollToTopId={scrollToTopId}
      hasWaited={wasAwaitedInVain(error)}
    />
  ),
  reload: fetchPage,
  onError: report,
});

function report(error: unknown, info: ErrorInfo): void {
  reportBroken('CmsHomeScreen', error, info);
  // A page that fails to render would do so at every start, so its copy is deleted. A page that failed to load has
  // none.
  forgetCmsPage(CMS_HOME_ROUTE);
}
