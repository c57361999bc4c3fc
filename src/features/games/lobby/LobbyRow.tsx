import { StyleSheet, View } from 'react-native';
import { CategoryPreviewBlock, getColumns, STRIP_ITEM_SIZE, type useFavoritesGames } from '@/entities/games';
import { GamesRow, type GamesRowData } from '../ui/GamesRow';

export type Preview = { slug: string; title: string; iconUrl?: string; hasTwoRows: boolean };

/** Previews and tiles in one list, so that only visible ones are mounted, also with dozens of categories. */
export type LobbyRowData = { kind: 'preview'; preview: Preview } | GamesRowData | { kind: 'waiting' };

export const LOBBY_COLUMNS = getColumns(3);

export const getLobbyRowKey = (row: LobbyRowData): string => {
  if (row.kind === 'preview') return `preview-${row.preview.slug}`;
  return row.kind === 'games' ? `games-${row.games[0]?.id}` : row.kind;
};

export const getLobbyRowType = (row: LobbyRowData): string =>
  row.kind === 'preview' && row.preview.hasTwoRows ? 'two-rows' : row.kind;

type Props = { row: LobbyRowData; favorites: ReturnType<typeof useFavoritesGames> };

export function LobbyRow({ row, favorites }: Props) {
  if (row.kind !== 'preview')
    return <GamesRow games={row.kind === 'games' ? row.games : undefined} columns={LOBBY_COLUMNS} />;

  const { slug, title, iconUrl, hasTwoRows } = row.preview;
  return (
    <View style={styles.strip}>
      <CategoryPreviewBlock
        categorySlug={slug}
        title={title}
        iconUrl={iconUrl}
        twoRows={hasTwoRows}
        itemSize={STRIP_ITEM_SIZE}
        buttonTop
        favorites={favorites}
      />
    </View>
  );
}

// Strips run from edge to edge, and bring the space below them.
const styles = StyleSheet.create({ strip: { marginHorizontal: -16, marginBottom: -8 } });
