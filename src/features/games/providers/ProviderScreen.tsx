import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GamesGrid, ProviderSelector, useGames } from '@/entities/games';
import { type GamesStackParamList, GamesStackRoutes } from '@/navigation/routes';
import { sendAppMetricaProviderChosenEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';

type Route = RouteProp<GamesStackParamList, typeof GamesStackRoutes.Provider>;

/** The games of one provider. The list of providers comes back to this screen with another name. */
export function ProviderScreen() {
  const { t } = useTranslation('providers');
  const { providerName } = useRoute<Route>().params;
  const navigation = useNavigation<NavigationProp<GamesStackParamList>>();
  const games = useGames({ providerName, limit: 10 });

  useEffect(() => {
    if (providerName) sendAppMetricaProviderChosenEvent(providerName);
  }, [providerName]);

  return (
    <Screen isWide scrolls={false} header={{ title: providerName }} testID="provider-screen">
      <ProviderSelector
        withoutSearch
        onProvidersPress={() => navigation.navigate(GamesStackRoutes.Providers)}
        containerStyle={styles.selector}
      />
      <GamesGrid
        pages={games}
        columns={2}
        empty={<NoGames title={t('notFound')} />}
        testID="provider-screen.games"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ selector: { marginHorizontal: 16, marginBottom: 16 } });
