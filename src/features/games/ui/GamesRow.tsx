import { StyleSheet, View } from 'react-native';
import { GameItem, GameItemSkeleton, type GameV2, getItemSize } from '@/entities/games';

export type GamesRowData = { kind: 'games'; games: GameV2[] };

/** Tiles as rows of a list that holds other things too. */
export const toGameRows = (games: readonly GameV2[], columns: number): GamesRowData[] =>
  games.flatMap((_game, index) =>
    index % columns === 0 ? [{ kind: 'games' as const, games: games.slice(index, index + columns) }] : [],
  );

type Props = {
  /** Without games, placeholders are shown. */
  games?: GameV2[];
  columns: number;
};

export function GamesRow({ games, columns }: Props) {
  const width = getItemSize(columns);
  return (
    <View style={styles.row}>
      {Array.from({ length: columns }, (_, column) => {
        const game = games?.[column];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place in the row, which other games come to fill
          <View key={column} style={styles.cell}>
            {game ? <GameItem game={game} width={width} /> : !games && <GameItemSkeleton width={width} />}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // The same layout as the cells of a `PagedList` with columns.
  row: { flexDirection: 'row', marginHorizontal: -4, marginBottom: 8 },
  cell: { flex: 1, alignItems: 'center' },
});
