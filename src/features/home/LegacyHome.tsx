import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback } from 'react';
import type { ListRenderItem } from 'react-native';
import { BannerCarousel } from '@/entities/banner';
import { useAwaitingFreespinsPolling, useCachedActiveUserBonuses } from '@/entities/bonus';
import { ProvidersList, refetchFavorites, refetchLoadedCategories, useProviders } from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { QabList } from '@/entities/qab';
import { useAuth } from '@/entities/session';
import { AppFooter, MiniBonusesList, PageList, PromoList, Ticker } from '@/features/cms';
import { TopEvents } from '@/features/sportsbook';
import { WinnersPane } from '@/features/winners';
import { Loaded, reportBroken, withErrorBoundaryAndSuspense } from '@/shared/ui';
import { HomeSkeleton } from './HomeSkeleton';
import { MainCategoriesList } from './MainCategoriesList';
import { refetchHome, useHomeV2 } from './useHomeV2';

function Providers() {
  const { providersWidget, loading } = useProviders();
  return <ProvidersList providers={providersWidget} loading={loading && providersWidget.length === 0} />;
}

/** The sections in their order. Each loads on its own and takes no space when it has nothing to show. */
const HOME_SECTIONS = {
  ticker: Ticker,
  banners: BannerCarousel,
  qabs: QabList,
  miniBonuses: MiniBonusesList,
  categories: MainCategoriesList,
  topEvents: TopEvents,
  providers: Providers,
  winners: WinnersPane,
  promoList: PromoList,
  footer: AppFooter,
} satisfies Record<string, ComponentType>;
type HomeSection = keyof typeof HOME_SECTIONS;

const Part = withErrorBoundaryAndSuspense(
  ({ name }: { name: HomeSection }) => {
    const Section: ComponentType = HOME_SECTIONS[name];
    return <Section />;
  },
  { onError: (error, info, { name }) => reportBroken(`Home ${name}`, error, info) },
);

const renderPart: ListRenderItem<HomeSection> = ({ item }) => <Part name={item} />;

type Props = {
  /** Checks whether the CMS has a page by now. */
  onRefreshCmsLayout?: () => Promise<unknown>;
  scrollToTopId?: number;
  /** The request for the page has timed out, so this home is shown while it loads its own data. */
  hasWaited?: boolean;
};

/** The application's own home, for casinos without one in the CMS. */
export function LegacyHome({ onRefreshCmsLayout, scrollToTopId, hasWaited = false }: Props) {
  const { activeUserBonuses, refetch } = useCachedActiveUserBonuses();
  useAwaitingFreespinsPolling({ bonuses: activeUserBonuses, reload: refetch });
  // He may have changed his favourites on the site or in the lobby.
  const isAuth = useAuth((state) => state.isAuth);
  useFocusEffect(
    useCallback(() => {
      if (isAuth) refetchFavorites().catch(() => {});
    }, [isAuth]),
  );
  const refresh = () =>
    Promise.allSettled([
      refetchHome(),
      refetchLoadedCategories(),
      isAuth && useProfile.getState().loadProfile(),
      isAuth && refetchFavorites(),
      onRefreshCmsLayout?.(),
    ]);
  const home = useHomeV2();
  const tryAgain = () => Promise.allSettled([refetchHome(), onRefreshCmsLayout?.()]);
  return (
    <Loaded
      load={{ ...home, loading: home.loading && !hasWaited, refetch: tryAgain }}
      placeholder={<HomeSkeleton />}
      testID="home-screen"
    >
      {() => (
        <PageList
          items={Object.keys(HOME_SECTIONS) as HomeSection[]}
          getKey={(name) => name}
          renderItem={renderPart}
          firstCount={5}
          onRefresh={refresh}
          scrollToTopId={scrollToTopId}
          testID="home-screen"
        />
      )}
    </Loaded>
  );
}
