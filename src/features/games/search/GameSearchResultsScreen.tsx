import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { GamesGrid } from '@/entities/games';
import type { SearchStackParamList, SearchStackRoutes } from '@/navigation/routes';
import { useTranslation } from '@/shared/i18n';
import { Screen } from '@/shared/ui';
import { NoGames } from '../ui/NoGames';
import { useGameSearch } from './useGameSearch';

type Route = RouteProp<SearchStackParamList, typeof SearchStackRoutes.Results>;

/** Everything that was found for a text. */
export function GameSearchResultsScreen() {
  const { t } = useTranslation('gameSearchScreen');
  const { searchText } = useRoute<Route>().params;
  const { games, handleSearchChange } = useGameSearch();
  useEffect(() => {
    if (searchText) handleSearchChange(searchText);
  }, [searchText, handleSearchChange]);
  return (
    <Screen isWide scrolls={false} header={{ title: t('resultsFor', { text: searchText }) }}>
      <GamesGrid
        pages={games}
        columns={2}
        empty={<NoGames title={t('emptySearch')} />}
        testID="search-results"
      />
    </Screen>
  );
}
