import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import {
  CategoryPreviewBlock,
  GamesBlockHeader,
  getColumns,
  openProvider,
  type Provider,
  ProviderRenderItem,
  useMainCategories,
} from '@/entities/games';
import { sendAppMetricaSearchHistoryItemEvent } from '@/shared/analytics';
import { useTranslation } from '@/shared/i18n';
import { useLatestCallback } from '@/shared/lib/useLatestCallback';
import {
  COLORS,
  canTypeAtOnce,
  ErrorPlaceholder,
  PagedList,
  Screen,
  SearchInput,
  Typography,
} from '@/shared/ui';
import { GamesRow, type GamesRowData, toGameRows } from '../ui/GamesRow';
import { SearchHistory } from './SearchHistory';
import { useGameSearch } from './useGameSearch';

const COLUMNS = getColumns(2);
const FOLDED_COUNT = 9;
const COUNT_WITHOUT_BUTTON = 4;

type Row = GamesRowData | { kind: 'recommended' };

/** Finds games and providers by a part of their name. */
export function GameSearchScreen() {
  const { t } = useTranslation(['gamesStackNavigator', 'gameSearchScreen']);
  const field = useRef<TextInput>(null);
  const [value, setValue] = useState('');
  useFocusEffect(
    useLatestCallback(() => {
      // Coming back to the results keeps their scroll position.
      if (canTypeAtOnce && !value) field.current?.focus();
      // The keyboard goes with the screen.
      return () => field.current?.blur();
    }),
  );
  const [expanded, setExpanded] = useState(false);
  const { text, games, providers, ...search } = useGameSearch();
  const { searchNavMenuCategory } = useMainCategories();

  const found = expanded ? games.games : games.games.slice(0, FOLDED_COUNT);
  const rows: Row[] = toGameRows(found, COLUMNS);
  const hasNextPage = expanded && games.hasNextPage;
  // The results come first, all of them.
  if (searchNavMenuCategory?.slug && !hasNextPage) rows.push({ kind: 'recommended' });

  const searchAgain = (past: string) => {
    setValue(past);
    search.instantSearch(past);
    sendAppMetricaSearchHistoryItemEvent(past);
  };

  const header = (
    <View style={styles.header}>
      <SearchInput
        ref={field}
        value={value}
        setValue={setValue}
        onChangeText={search.handleSearchChange}
        clearSearch={search.clearSearch}
        loading={games.fetching}
        testID="search-screen.input"
      />
      {!text && <SearchHistory onChoose={searchAgain} />}
      {!!text && !expanded && providers.length > 0 && <ProvidersResults providers={providers} />}
      {!!text && found.length > 0 && (
        <GamesBlockHeader
          title={t('gameSearchScreen:games')}
          hasButton={games.games.length > COUNT_WITHOUT_BUTTON}
          count={games.total}
          onShowAll={() => setExpanded(!expanded)}
          testID="search-screen.results"
        />
      )}
      {games.data?.length === 0 && !games.fetching && (
        <Text style={styles.nothing}>{t('gameSearchScreen:emptySearch')}</Text>
      )}
      {!!text && !games.data && !games.fetching && (
        <ErrorPlaceholder onRetry={() => void games.refetch().catch(() => {})} testID="search-screen.error" />
      )}
    </View>
  );

  return (
    <Screen isWide scrolls={false} header={{ title: t('gamesStackNavigator:search') }} testID="search-screen">
      <PagedList
        pages={{ ...games, data: rows, hasNextPage }}
        keyOf={(row) => (row.kind === 'games' ? `games-${row.games[0]?.id}` : row.kind)}
        typeOf={({ kind }) => kind}
        renderItem={(row) =>
          row.kind === 'games' ? (
            <GamesRow games={row.games} columns={COLUMNS} />
          ) : (
            <View style={styles.wide}>
              <CategoryPreviewBlock
                categorySlug={searchNavMenuCategory?.slug ?? ''}
                title={searchNavMenuCategory?.name}
                iconUrl={searchNavMenuCategory?.icon?.url}
                horizontal={false}
                buttonTop
              />
            </View>
          )
        }
        header={header}
      />
    </Screen>
  );
}

function ProvidersResults({ providers }: { providers: Provider[] }) {
  const { t } = useTranslation('gameSearchScreen');
  return (
    <View style={styles.providers}>
      <Text role="heading" style={styles.title}>
        {t('results')}
      </Text>
      <View style={styles.grid}>
        {providers.map((item) => (
          <ProviderRenderItem
            key={item.id}
            item={item}
            withoutName
            onChange={({ provider }) => provider && openProvider(provider)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24, marginBottom: 16 },
  nothing: { ...Typography.BodyRegular, color: COLORS.Text.Info, textAlign: 'center' },
  wide: { marginTop: 16, marginHorizontal: -16 },
  providers: { gap: 12 },
  title: { ...Typography.Headline2Bold, color: COLORS.Text.Primary },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
