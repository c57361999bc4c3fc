import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GamesBlockSkeleton, GamesGrid, ProviderSelector, useGames } from '@/entities/games';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaProviderChosenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { AdditionalHeader, COLORS, ErrorPlaceholder, Typography } from '@/shared/ui';

type Route = RouteProp<GamesStackParamList, typeof GamesStackRoutes.Provider>;

/** The games of one provider. The list of providers comes back to this screen with another name. */
export function ProviderScreen() {
  const { t } = useTranslation('providers');
  const { providerName } = useRoute<Route>().params;
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const { games, loading, failed, fetchMore, refetch } = useGames({ providerName, limit: 10 });

  useEffect(() => {
    if (providerName) sendAppMetricaProviderChosenEvent(providerName);
  }, [providerName]);

  const selector = (
    <ProviderSelector
      withoutSearch
      onProvidersPress={() => navigation.navigate(GamesStackRoutes.Providers)}
      containerStyle={styles.selector}
    />
  );
