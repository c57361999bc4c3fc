import { StyleSheet, View } from 'react-native';
import { Strip } from '@/shared/ui';
import { getGameKey } from '../gameList';
import type { GameV2 } from '../gameV2';
import { GAMES_LIST_HORIZONTAL_GAP as GAP, GAMES_LIST_HORIZONTAL_PADDING as PADDING } from './columns';
import { GameItem } from './GameItem';

type Props = { columns: GameV2[][]; itemSize: number; fetchMore?: () => Promise<unknown> };

const getColumnKey = (column: GameV2[]) => column.map(getGameKey).join('-');

/** Columns of games that scroll sideways. */
export const GamesStrip = ({ columns, itemSize, fetchMore }: Props) => (
  <Strip
    data={columns}
    interval={itemSize + GAP}
    keyExtractor={getColumnKey}
    renderItem={({ item: column }) => (
      <View style={styles.column}>
        {column.map((game) => (
          <GameItem key={getGameKey(game)} game={game} width={itemSize} />
        ))}
      </View>
    )}
    getItemLayout={(_, index) => ({
      length: itemSize + GAP,
      offset: PADDING + index * (itemSize + GAP),
      index,
    })}
    keyboardShouldPersistTaps="handled"
    removeClippedSubviews
    // A page that failed is retried when the player comes back to the end.
    onEndReached={() => void fetchMore?.().catch(() => {})}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  // Each column brings the gap after it, the last one too.
  content: { paddingLeft: PADDING, paddingRight: PADDING - GAP },
  column: { gap: 16, marginRight: GAP },
});
