import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_ITEM_SIZE, getColumns, ProviderRenderItem, useProviders } from '@/entities/games';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaProviderListOpenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { PagedList, Screen, Skeleton } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';

const PLACES = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j'];

/** All providers of the casino. */
export function ProvidersScreen() {
  const { t } = useTranslation(['providers', 'searchInput']);
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const { providers, hasData, timestamp, loading, error, refetch } = useProviders();
  useFocusEffect(useCallback(() => sendAppMetricaProviderListOpenEvent(), []));

  const refresh = () => {
    if (useAuth.getState().isAuth) void useProfile.getState().loadProfile();
    return refetch();
  };
  return (
    <Screen isWide scrolls={false} header={{ title: t('providers:title') }} testID="providers-screen">
      <PagedList
        pages={{
          // An empty list is an answer as well.
          data: hasData || timestamp !== undefined ? providers : undefined,
          loading,
          error: error || undefined,
          refetch: refresh,
          hasNextPage: false,
          loadNextPage: async () => {},
        }}
        columns={getColumns(2)}
        keyOf={({ id }) => id}
        renderItem={(provider) => (
          <ProviderRenderItem
            item={provider}
            onChange={({ provider: providerName }) =>
              providerName && navigation.navigate(GamesStackRoutes.Provider, { providerName })
            }
          />
        )}
        placeholder={<Placeholder />}
        empty={<NoGames title={t('searchInput:nothingFound')} />}
        testID="providers-screen.list"
      />
    </Screen>
  );
}

const Placeholder = () => (
  <View style={styles.grid}>
    {PLACES.map((place) => (
      <Skeleton key={place} width={DEFAULT_ITEM_SIZE} height={60} borderRadius={16} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 4 },
});
